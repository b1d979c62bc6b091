export interface CrashReporter {
  /** Reports a caught error that the customer can do nothing about. */
  report: (error: unknown) => void;
}

export const asError = (error: unknown) => (error instanceof Error ? error : new Error(String(error)));
