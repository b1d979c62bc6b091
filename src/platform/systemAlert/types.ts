interface Choice {
  denyText: string;
  onDeny?: () => unknown;
  acceptText: string;
  onAccept: () => unknown;
  /**
   * The text of a third button, which postpones the choice. Browsers don't show it, because their dialogs have only two
   * buttons.
   */
  laterText?: string;
}

export type SystemAlert = (title: string, message?: string, choice?: Choice) => void;
