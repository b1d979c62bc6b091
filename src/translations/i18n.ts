import { BUILD_COUNTRY, type Country } from '@constants/countries';

type Values = Readonly<Record<string, unknown>>;

/** The loaded texts, by namespaced key ("app:back"). A build holds those of its own country only. */
const texts = new Map<string, string>();

const load = (loaded: Readonly<Record<string, string>>) => {
  texts.clear();
  for (const [key, text] of Object.entries(loaded)) texts.set(key, text);
};

const PLACEHOLDER = /\{\{(\d+)(?:\|([^|}]*)\|([^}]*))?\}\}/g;

/**
 * Puts values in place of "{{0}}", "{{1}}" and so on. A word that agrees with a number has two forms, for one and for
 * several: "{{0}} {{0|punto|puntos}}".
 */
export const fillIn = (text: string, values: Values) =>
  text.replace(PLACEHOLDER, (placeholder, position: string, one?: string, several?: string) => {
    const value = values[position];
    if (value === undefined) return `[missing ${placeholder}]`;
    return (String(value) === '1' ? one : several) ?? String(value);
  });

const t = (key: string, values: Values = {}): string => {
  const text = texts.get(key);
  return text === undefined ? `[missing "${key}"]` : fillIn(text, values);
};

export const i18n = { load, t, has: (key: string) => texts.has(key) };

/** Lays texts from the server over the built-in ones, for the rest of the process. */
export const replaceTranslations = (
  replacements: Readonly<Record<string, string>>,
  namespace: string,
  country: Country,
) => {
  if (country !== BUILD_COUNTRY) return;
  for (const [key, text] of Object.entries(replacements)) texts.set(`${namespace}:${key}`, text);
};
