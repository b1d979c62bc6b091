import { BUILD_COUNTRY, type Country } from '@constants/countries';
import { type ConstantCase, constantCase } from './constantCase';
import { i18n } from './i18n';

/** The texts of one screen or component: for each country a flat record from key to text. */
export type TranslationTable = Record<Country, Readonly<Record<string, string>>>;

export type Lookup = (...values: unknown[]) => string;

type KeyOfSome<Table extends TranslationTable> = { [C in Country]: keyof Table[C] & string }[Country];
type KeyOfAll<Table extends TranslationTable> = keyof Table[Country] & string;

/** A function for each key. Keys that only some countries have are optional. */
export type Lookups<Table extends TranslationTable> = {
  readonly [Key in KeyOfAll<Table> as ConstantCase<Key>]: Lookup;
} & {
  readonly [Key in Exclude<KeyOfSome<Table>, KeyOfAll<Table>> as ConstantCase<Key>]?: Lookup;
};

const mapKeys = (record: Readonly<Record<string, string>>, rename: (key: string) => string) =>
  Object.fromEntries(Object.entries(record).map(([key, text]) => [rename(key), text]));

/** A record with each country's own value. */
export const forEachCountry = <Value>(of: (country: Country) => Value): Record<Country, Value> => ({
  cl: of('cl'),
  es: of('es'),
  cr: of('cr'),
  pa: of('pa'),
  gt: of('gt'),
  pt: of('pt'),
});

/** The table as the registry merges it: each key with its namespace in front. */
export const buildTranslations = (table: TranslationTable, namespace: string): TranslationTable =>
  forEachCountry(country => mapKeys(table[country], key => `${namespace}:${key}`));

/** The lookup functions of one country's keys; each reads its text when it is called. */
export const buildConstants = <Table extends TranslationTable>(
  table: Table,
  namespace: string,
  country: Country = BUILD_COUNTRY,
): Lookups<Table> =>
  Object.fromEntries(
    Object.keys(table[country]).map(key => [
      constantCase(key),
      (...values: unknown[]) => i18n.t(`${namespace}:${key}`, { ...values }),
    ]),
  ) as Lookups<Table>;

/** Merges tables country by country. Where two define one key, the first that isn't empty keeps its text. */
export const mergeTables = (tables: readonly TranslationTable[], country: Country) => {
  const merged: Record<string, string> = {};
  for (const table of tables) {
    for (const [key, text] of Object.entries(table[country])) merged[key] ||= text;
  }
  return merged;
};

/**
 * The usual table: Spanish for five countries, each of which may word some texts its own way, and
 * Portuguese.
 */
export const spanishAndPortuguese = <Key extends string>(
  spanish: Readonly<Record<Key, string>>,
  portuguese: Readonly<Record<NoInfer<Key>, string>>,
  replaced: { readonly [C in Exclude<Country, 'pt'>]?: { readonly [K in NoInfer<Key>]?: string } } = {},
): Record<Country, Readonly<Record<Key, string>>> => ({
  cl: { ...spanish, ...replaced.cl },
  es: { ...spanish, ...replaced.es },
  cr: { ...spanish, ...replaced.cr },
  pa: { ...spanish, ...replaced.pa },
  gt: { ...spanish, ...replaced.gt },
  pt: portuguese,
});
