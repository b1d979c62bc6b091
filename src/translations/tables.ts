import { BUILD_COUNTRY, type Country } from '@constants/countries';
import { arrayToObject } from '@utils/records';
import { type ConstantCase, constantCase } from './constantCase';
import { fillIn, i18n } from './i18n';

/** Texts by key, of the country that the build is made for. */
export type Texts<Key extends string = string> = Readonly<Record<Key, string>>;

export type Lookup = (...values: unknown[]) => string;

/** A function for each key, which fills its text with values. */
export type Lookups<Key extends string> = { readonly [K in Key as ConstantCase<K>]: Lookup };

type OwnWords<Key extends string> = {
  readonly [C in Exclude<Country, 'pt'>]?: { readonly [K in Key]?: string };
};

/** Spanish for five countries, each of which may word some texts its own way, and Portuguese. */
export const spanishAndPortuguese = <Key extends string>(
  spanish: Texts<Key>,
  portuguese: Texts<NoInfer<Key>>,
  ownWords: OwnWords<NoInfer<Key>> = {},
): Texts<Key> =>
  BUILD_COUNTRY === 'pt' ? portuguese : { ...spanish, ...(ownWords[BUILD_COUNTRY] as Partial<Texts<Key>>) };

const lookupsOf = <Key extends string>(texts: Texts<Key>, textOf: (key: Key) => Lookup) =>
  Object.fromEntries(
    (Object.keys(texts) as Key[]).map(key => [constantCase(key), textOf(key)]),
  ) as Lookups<Key>;

/** The texts that one screen, dialog or feature has for itself. */
export const ownTexts = <Key extends string>(
  spanish: Texts<Key>,
  portuguese: Texts<NoInfer<Key>>,
  ownWords?: OwnWords<NoInfer<Key>>,
): Lookups<Key> => {
  const texts = spanishAndPortuguese(spanish, portuguese, ownWords);
  return lookupsOf(
    texts,
    key =>
      (...values) =>
        fillIn(texts[key], arrayToObject(values)),
  );
};

/** Lookups of texts that the registry holds, so that the server may replace them. */
export const buildConstants = <Key extends string>(texts: Texts<Key>, namespace: string): Lookups<Key> =>
  lookupsOf(
    texts,
    key =>
      (...values) =>
        i18n.t(`${namespace}:${key}`, arrayToObject(values)),
  );

/** The texts as the registry holds them: each key with its namespace in front. */
export const buildTranslations = (texts: Texts, namespace: string): Texts =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [`${namespace}:${key}`, text]));
