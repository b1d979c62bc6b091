import { byCountry } from './countries';

export type TipOption = {
  /** Of the cart's subtotal. */
  percentage?: number;
  amount?: number;
  /** The customer types the amount. */
  input?: null;
};

export type TipConfig = {
  enabled: boolean;
  /** The tip that a new cart carries. */
  initialTip: number;
  /** The percentage or amount of the option that is selected at first. */
  initialTipValue: number;
  /** Below this subtotal an option with an amount counts by its amount, from it on by its percentage. */
  breakPointPrice: number;
  tipRanges: readonly TipOption[];
};

const without: TipConfig = {
  enabled: false,
  initialTip: 0,
  initialTipValue: 10,
  breakPointPrice: 0,
  tipRanges: [{ percentage: 10 }, { percentage: 20 }, { percentage: 30 }, { input: null }, { percentage: 0 }],
};

const iberian: TipConfig = {
  enabled: true,
  initialTip: 0,
  initialTipValue: 0,
  breakPointPrice: 0,
  tipRanges: [{ percentage: 0 }, { percentage: 10 }, { percentage: 20 }, { percentage: 30 }, { input: null }],
};

const chilean: TipConfig = {
  enabled: true,
  initialTip: 0,
  initialTipValue: 5,
  breakPointPrice: 20000,
  tipRanges: [
    { percentage: 5, amount: 1000 },
    { percentage: 10 },
    { percentage: 15 },
    { input: null },
    { percentage: 0 },
  ],
};

/** The tip settings of this build's country. */
export const TIP_CONFIG_BY_COUNTRY = byCountry({ cl: chilean, es: iberian, pt: iberian }, without);
