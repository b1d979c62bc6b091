import { BUILD_COUNTRY, type Country } from '@constants/countries';
import { formatCount } from '@utils/money';

type Values = Readonly<Record<string, unknown>>;

/** The loaded texts by their full key, such as "app:back". A build contains only its own country's texts. */
const texts = new Map<string, string>();

const load = (loaded: Readonly<Record<string, string>>) => {
  texts.clear();
  for (const [key, text] of Object.entries(loaded)) texts.set(key, text);
};

const PLACEHOLDER = /\{\{(\d+)(?:\|([^|}]*)\|([^}]*))?\}\}/g;

/**
 * Inserts values for "{{0}}", "{{1}}" and so on. A word that depends on a number has a singular and a plural form:
 * "{{0}} {{0|punto|puntos}}". Numbers are counts; one that names something, such as an order's, is passed as a text.
 */
export const fillIn = (text: string, values: Values) =>
  text.replace(PLACEHOLDER, (placeholder, position: string, one?: string, several?: string) => {
    const value = values[position];
    if (value === undefined) return `[missing ${placeholder}]`;
    const word = String(value) === '1' ? one : several;
    return word ?? (typeof value === 'number' ? formatCount(value) : String(value));
  });

const t = (key: string, values: Values = {}): string => {
  const text = texts.get(key);
  return text === undefined ? `[missing "${key}"]` : fillIn(text, values);
};

export const i18n = { load, t, has: (key: string) => texts.has(key) };

/** Replaces built-in texts by the server's until the app is closed. */
export const replaceTranslations = (
  replacements: Readonly<Record<string, string>>,
  namespace: string,
  country: Country,
) => {
  if (country !== BUILD_COUNTRY) return;
  for (const [key, text] of Object.entries(replacements)) texts.set(`${namespace}:${key}`, text);
};
