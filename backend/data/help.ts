/*
 * Produces a country's help by reading its help.md, filling in current prices, limits and hours,
 * and passing the result to readHelp. The file is read again at each call, synchronously.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Country } from '../../wire/sets';
import { readHelp } from '../rules/helpText';
import { countryFacts } from './countries';
import { settingsOf } from './settings';
import { redeemables } from './structure/loyalty';

/** Returns the values that replace the names in braces in the help texts, so that the texts are always correct. */
function factsOf(country: Country): Record<string, string | number> {
  const { currency, delivery, freeDeliveryFrom, deliveryMinimum, pointsFactor, tax } = countryFacts[country];
  const settings = settingsOf(country);
  // Whole amounts lose their decimals, so 5 isn't shown as 5.00, but 2.5 keeps both digits in a
  // currency with cents.
  const money = new Intl.NumberFormat(`${country === 'pt' ? 'pt' : 'es'}-${country}`, {
    style: 'currency',
    currency,
    currencyDisplay: 'narrowSymbol',
    trailingZeroDisplay: 'stripIfInteger',
  });
  return {
    delivery: money.format(delivery),
    freeDelivery: money.format(freeDeliveryFrom),
    minimum: money.format(deliveryMinimum),
    points: Math.max(pointsFactor, 1),
    spent: money.format(1 / pointsFactor),
    reward: redeemables[0]?.points ?? 0,
    tax: `${tax?.value ?? 0} %`,
    alcoholFrom: settings.opening_alcohol_time ?? '',
    alcoholUntil: settings.closing_alcohol_time ?? '',
    alcoholMax: settings.max_alcohol_items ?? 0,
    giftCardMonths: settings.gift_cards_expiration_months,
  };
}

export function helpOf(country: Country) {
  const facts = factsOf(country);
  const text = readFileSync(join(__dirname, country, 'help.md'), 'utf8');
  // A name without a fact stays in the text with its braces, while 0 and empty strings are filled
  // in. The replacement is a function because a "$" in a plain replacement string could be read as
  // a pattern.
  return readHelp(text.replace(/\{(\w+)\}/g, (place, name) => String(facts[name] ?? place)));
}
