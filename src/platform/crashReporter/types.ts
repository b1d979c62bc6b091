export interface CrashReporter {
  /** Reports an error that the app has caught and the customer can't solve. */
  report: (error: unknown) => void;
}

export const asError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));
