export interface Links {
  /** The link that opened the app, if one did. */
  getInitial: () => Promise<string | null>;
  /** Calls the listener for each link that arrives while the app runs; gives back how to stop that. */
  subscribe: (listener: (url: string) => void) => () => void;
  /** Opens an address outside the app. */
  open: (url: string) => Promise<void>;
  /** Whether another app takes addresses like this one. Only iPhones tell; elsewhere it is worth a try. */
  canOpen: (url: string) => Promise<boolean>;
  /** The app's own page in the phone's settings. */
  openSettings: () => void;
}
