import { BUILD_COUNTRY, type Country } from '@constants/countries';
import { arrayToObject } from '@utils/records';
import { type ConstantCase, constantCase } from './constantCase';
import { fillIn, i18n } from './i18n';

/** The texts of this build's country, by key. */
export type Texts<Key extends string = string> = Readonly<Record<Key, string>>;

export type Lookup = (...values: unknown[]) => string;

/** A function for each key, which inserts values into its text. */
export type Lookups<Key extends string> = { readonly [K in Key as ConstantCase<K>]: Lookup };

type OwnWords<Key extends string> = {
  readonly [C in Exclude<Country, 'pt'>]?: { readonly [K in Key]?: string };
};

/**
 * Selects the country's texts. Five countries speak Spanish, with some texts of their own, and one speaks Portuguese.
 */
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

/** Creates the lookups for texts that belong to a single screen, dialog or feature. */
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

/** Creates the lookups for texts in the shared registry, which the server can replace. */
export const buildConstants = <Key extends string>(texts: Texts<Key>, namespace: string): Lookups<Key> =>
  lookupsOf(
    texts,
    key =>
      (...values) =>
        i18n.t(`${namespace}:${key}`, arrayToObject(values)),
  );

/** Adds the namespace to each key, as the registry needs it. */
export const buildTranslations = (texts: Texts, namespace: string): Texts =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [`${namespace}:${key}`, text]));
