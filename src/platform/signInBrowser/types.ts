export interface SignInBrowser {
  /** Where the hosted page has to return to. */
  redirect: string;
  /**
   * Opens a page above the app until it returns; gives its return address, or null when it was closed. Rejects
   * when it can't be opened.
   */
  open: (url: string) => Promise<string | null>;
}
