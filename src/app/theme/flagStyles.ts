import type { TextStyle } from 'react-native';

/** Styles by the names of their flags. */
type StyleTable<Style> = { readonly [flag: string]: Style };

const isSet = (props: object, flag: string) => Boolean(Reflect.get(props, flag));

const styleOf = <Style>(styles: StyleTable<Style>, name: string): Style | undefined => styles[name];

/** Lists the styles of the flags that are set, in the order of `names`. */
export const getCustomStyles = <Style extends object>(
  names: readonly string[],
  props: object,
  styles: StyleTable<Style>,
  suffix = '',
): Style[] =>
  names
    .filter(name => isSet(props, name))
    .map(name => styleOf(styles, name + suffix))
    .filter(style => style !== undefined);

/** Merges the styles of the flags that are set, in the order in which the caller wrote them. */
export const buildCustomStyles = <Style extends object>(
  names: readonly string[],
  props: object,
  styles: StyleTable<Style>,
  suffix = '',
): Partial<Style> => {
  const written = Object.keys(props).filter(name => names.includes(name));
  return Object.assign({}, ...getCustomStyles(written, props, styles, suffix));
};

const pick = <Name extends string, Value>(names: readonly Name[], table: StyleTable<Value>) =>
  names.filter(name => name in table).map(name => [name, table[name]] as const);

export const buildFontStyles = <Name extends string, Font extends TextStyle>(
  names: readonly Name[],
  fontTable: Readonly<Record<Name, Font>>,
) => Object.fromEntries(pick<Name, Font>(names, fontTable)) as Record<Name, Font>;

export const buildColorStyles = <Name extends string>(
  names: readonly Name[],
  palette: Readonly<Record<Name, string>>,
) =>
  Object.fromEntries(pick<Name, string>(names, palette).map(([name, color]) => [name, { color }])) as Record<
    Name,
    { color: string }
  >;
