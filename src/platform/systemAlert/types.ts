interface Choice {
  denyText: string;
  onDeny?: () => unknown;
  acceptText: string;
  onAccept: () => unknown;
  /** Leaves the choice open. A browser, which has but two buttons, takes a refusal for it. */
  laterText?: string;
}

export type SystemAlert = (title: string, message?: string, choice?: Choice) => void;
