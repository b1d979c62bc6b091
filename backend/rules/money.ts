import type { CountryFacts } from '../data/countries';

type Decimals = CountryFacts['decimals'];

/**
 * Rounds an amount, and halves upwards. The tiny addition corrects halves that are slightly too small as binary
 * fractions.
 */
export function roundMoney(amount: number, decimals: Decimals) {
  const unit = 10 ** decimals;
  return Math.round(amount * unit + 1e-6) / unit;
}

export const percentOf = (amount: number, percent: number, decimals: Decimals) =>
  roundMoney((amount * percent) / 100, decimals);
