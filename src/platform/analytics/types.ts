type Parameters = Readonly<Record<string, unknown>>;

export interface Analytics {
  logEvent: (name: string, parameters: Parameters) => void;
  setUserProperty: (name: string, value: string) => void;
  /** A finished purchase, for the advertising side. */
  logPurchase: (amount: number, currency: string, parameters: Parameters) => void;
}
