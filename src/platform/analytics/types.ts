type Parameters = Readonly<Record<string, unknown>>;

export interface Analytics {
  logEvent: (name: string, parameters: Parameters) => void;
  setUserProperty: (name: string, value: string) => void;
  /** Reports a completed purchase to advertising services. */
  logPurchase: (amount: number, currency: string, parameters: Parameters) => void;
}
