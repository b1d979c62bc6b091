/*
 * Writes an amount of money as text, with the currency, language and number of decimals of a
 * country.
 */
import type { Country } from '../../wire/sets';
import { countryFacts } from '../data/countries';

/** Formats an amount as usual in the country: "$36.789", "14,95 €". */
export function moneyText(country: Country, amount: number) {
  const { currency, decimals } = countryFacts[country];
  // Apart from "pt", each country uses Spanish with its own region.
  const locale = `${country === 'pt' ? 'pt' : 'es'}-${country.toUpperCase()}`;
  return new Intl.NumberFormat(locale, {
    style: 'currency',
    currency,
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  }).format(amount);
}
