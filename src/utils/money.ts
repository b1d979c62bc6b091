import { byCountry } from '@constants/countries';
import { COUNTRY_LOCALE, MONEY_SYMBOL } from '@constants/countryConstants';

/** A number, or a text that begins with one; anything else counts as 0. */
export type Amount = number | string | null | undefined;

const DECIMALS = byCountry({ cl: 0, cr: 0 }, 2);
const SYMBOL_COMES_LAST = byCountry({ es: true, pt: true }, false);
const THOUSANDS = COUNTRY_LOCALE === 'pt-pt' ? ' ' : '.';
const DECIMAL = ',';

const toNumber = (value: Amount) => {
  const number = Number.parseFloat(String(value));
  return Number.isFinite(number) ? number : 0;
};

/** The amount in its smallest unit, rounded on its decimal digits: 1.005 is 101 hundredths, not 100. */
const toSmallestUnits = (amount: number) => {
  const [digits, exponent = '0'] = String(amount).split('e');
  return Math.round(Number(`${digits}e${Number(exponent) + DECIMALS}`));
};

/** A part of an amount, as far as it can be paid. */
export const percentOf = (amount: number, percent: number) =>
  toSmallestUnits((amount * percent) / 100) / 10 ** DECIMALS;

const formatNumber = (value: Amount) => {
  const amount = toNumber(value);
  const units = toSmallestUnits(Math.abs(amount));
  const digits = String(units).padStart(DECIMALS + 1, '0');
  const whole = digits.slice(0, digits.length - DECIMALS).replace(/\B(?=(\d{3})+$)/g, THOUSANDS);
  const sign = amount < 0 && units > 0 ? '-' : '';
  return `${sign}${whole}${DECIMALS ? DECIMAL + digits.slice(-DECIMALS) : ''}`;
};

/** The amount as this country writes it. Where the symbol comes last, the text begins with a space. */
export const formatMoney = (value: Amount) =>
  SYMBOL_COMES_LAST ? ` ${formatNumber(value)}${MONEY_SYMBOL}` : `${MONEY_SYMBOL} ${formatNumber(value)}`;

export const formatMoneyNoSpace = (value: Amount) => formatMoney(value).replace(' ', '');

/** In a sentence, whose lines may not break within the amount. */
export const formatMoneyInText = (value: Amount) => formatMoney(value).trim().replaceAll(' ', '\u00a0');

/** Takes the discount as a positive amount. */
export const formatDiscount = (value: Amount) => `- ${formatMoney(value)}`;

/** The extra price of an option. */
export const formatDelta = (value: Amount) => `+ ${formatMoney(value)}`;

export const formatPercentage = (value: Amount) => `${Math.trunc(toNumber(value))}%`;

export const isOdd = (number: number) => number % 2 === 1;
