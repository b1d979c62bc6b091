interface Choice {
  denyText: string;
  acceptText: string;
  onAccept: () => void;
}

export type SystemAlert = (title: string, message?: string, choice?: Choice) => void;
