import type { Country } from '../../wire/sets';
import { countryFacts } from '../data/countries';

/** An amount as people write it there: "$36.789", "14,95 €". */
export function moneyText(country: Country, amount: number) {
  const { currency, decimals } = countryFacts[country];
  const locale = `${country === 'pt' ? 'pt' : 'es'}-${country.toUpperCase()}`;
  return new Intl.NumberFormat(locale, {
    style: 'currency',
    currency,
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  }).format(amount);
}
