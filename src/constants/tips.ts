import { byCountry } from './countries';

export type TipOption = {
  /** A percentage of the cart's subtotal. */
  percentage?: number;
  amount?: number;
  /** Marks the option for which the customer types an amount. */
  input?: null;
};

export type TipConfig = {
  enabled: boolean;
  /** The tip of a new cart. */
  initialTip: number;
  /** The percentage or amount that is selected at first. */
  initialTipValue: number;
  /** The subtotal from which an option counts by its percentage. For smaller carts it counts by its amount. */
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
