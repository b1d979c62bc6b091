interface Choice {
  denyText: string;
  onDeny?: () => unknown;
  acceptText: string;
  onAccept: () => unknown;
  /** Leaves the choice open. A browser has but two buttons, and none for this. */
  laterText?: string;
}

export type SystemAlert = (title: string, message?: string, choice?: Choice) => void;
