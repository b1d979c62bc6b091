export interface SignInBrowser {
  /** The address to which the hosted page must return. */
  redirect: string;
  /**
   * Opens a page above the app, and resolves with the address to which it returns; null if the customer closes it. In
   * browsers, it doesn't resolve then. It rejects if the page can't be opened.
   */
  open: (url: string) => Promise<string | null>;
}
