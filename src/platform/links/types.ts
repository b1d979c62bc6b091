export interface Links {
  /** Returns the link that opened the app, if there was one. */
  getInitial: () => Promise<string | null>;
  /**
   * Removes that link from a page's address, so that a reloaded page doesn't follow it again. It follows `rest` instead,
   * if given.
   */
  forgetInitial: (rest?: string) => void;
  /** Calls the listener for each link that arrives while the app runs. Returns the function that unsubscribes. */
  subscribe: (listener: (url: string) => void) => () => void;
  /** Opens an address outside the app. */
  open: (url: string) => Promise<void>;
  /** Whether another app can open this address. Only iPhones know; elsewhere the result is always true. */
  canOpen: (url: string) => Promise<boolean>;
  /** Opens the app's page in the phone's settings. */
  openSettings: () => void;
}
