import type { CountryFacts } from '../data/countries';

type Decimals = CountryFacts['decimals'];

/** Half up. The tiny addition makes up for halves that binary fractions fall short of. */
export function roundMoney(amount: number, decimals: Decimals) {
  const unit = 10 ** decimals;
  return Math.round(amount * unit + 1e-6) / unit;
}

export const percentOf = (amount: number, percent: number, decimals: Decimals) =>
  roundMoney((amount * percent) / 100, decimals);
