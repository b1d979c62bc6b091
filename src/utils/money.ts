import { byCountry } from '@constants/countries';
import { MONEY_SYMBOL } from '@constants/countryConstants';

/** An amount of money: a number, or a text that begins with one. Anything else counts as 0. */
export type Amount = number | string | null | undefined;

const DECIMALS = byCountry({ cl: 0, cr: 0 }, 2);
const SYMBOL_COMES_LAST = byCountry({ es: true, pt: true }, false);
const THOUSANDS = byCountry({ pt: ' ' }, '.');
const DECIMAL = ',';

const toNumber = (value: Amount) => {
  const number = Number.parseFloat(String(value));
  return Number.isFinite(number) ? number : 0;
};

/**
 * Converts an amount to the currency's smallest unit. It rounds the decimal digits: 1.005 becomes 101 hundredths, not
 * 100.
 */
const toSmallestUnits = (amount: number) => {
  const [digits, exponent = '0'] = String(amount).split('e');
  return Math.round(Number(`${digits}e${Number(exponent) + DECIMALS}`));
};

/** Calculates a percentage of an amount, rounded to what can be paid. */
export const percentOf = (amount: number, percent: number) =>
  toSmallestUnits((amount * percent) / 100) / 10 ** DECIMALS;

const inThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+$)/g, THOUSANDS);

/** Formats a number that isn't money, such as points, as amounts are written. */
export const formatCount = (count: number) =>
  String(count)
    .replace(/^-?\d+/, inThousands)
    .replaceAll(' ', '\u00a0');

const formatNumber = (value: Amount) => {
  const amount = toNumber(value);
  const units = toSmallestUnits(Math.abs(amount));
  const digits = String(units).padStart(DECIMALS + 1, '0');
  const whole = inThousands(digits.slice(0, digits.length - DECIMALS));
  const sign = amount < 0 && units > 0 ? '-' : '';
  return `${sign}${whole}${DECIMALS ? DECIMAL + digits.slice(-DECIMALS) : ''}`;
};

/** Formats an amount for this country. If the symbol comes last, the text begins with a space. */
export const formatMoney = (value: Amount) =>
  SYMBOL_COMES_LAST ? ` ${formatNumber(value)}${MONEY_SYMBOL}` : `${MONEY_SYMBOL} ${formatNumber(value)}`;

export const formatMoneyNoSpace = (value: Amount) => formatMoney(value).replace(' ', '');

/** Formats an amount for a sentence, without a line break inside it. */
export const formatMoneyInText = (value: Amount) => formatMoney(value).trim().replaceAll(' ', '\u00a0');

/** Formats a discount, which is given as a positive amount. */
export const formatDiscount = (value: Amount) => `- ${formatMoney(value)}`;

/** Formats the surcharge of an option. */
export const formatDelta = (value: Amount) => `+ ${formatMoney(value)}`;

export const formatPercentage = (value: Amount) => `${Math.trunc(toNumber(value))}%`;

export const isOdd = (number: number) => number % 2 === 1;
