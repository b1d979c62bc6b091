export interface BackButton {
  /**
   * Calls `onBack` when the button is pressed. It closes the topmost screen or dialog, and returns false if there is
   * none, so that the button leaves the app.
   */
  subscribe: (onBack: () => boolean) => () => void;
  /** Must be called when something has opened that the button can close. */
  opened: () => void;
}
