import { isRecord } from './records';

type CamelCase<Key> = Key extends `${infer First}_${infer Rest}`
  ? `${First}${Capitalize<CamelCase<Rest>>}`
  : Key;

/** A backend's record with its keys in camel case at every depth. */
export type CamelCased<Value> = Value extends readonly (infer Element)[]
  ? CamelCased<Element>[]
  : Value extends object
    ? { [Key in keyof Value as CamelCase<Key>]: CamelCased<Value[Key]> }
    : Value;

/** Stores the converted keys, because a menu has thousands of keys but only a few different ones. */
const remembering = (rename: (key: string) => string) => {
  const renamed = new Map<string, string>();
  return (key: string) => {
    const known = renamed.get(key);
    if (known !== undefined) return known;
    const name = rename(key);
    renamed.set(key, name);
    return name;
  };
};

export const toCamelCase = remembering(key =>
  key.replace(/_+([a-zA-Z\d])/g, (_, letter: string) => letter.toUpperCase()),
);

export const toSnakeCase = remembering(key => key.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`));

const renameKeys = (value: unknown, rename: (key: string) => string): unknown => {
  if (Array.isArray(value)) return value.map(element => renameKeys(element, rename));
  if (!isRecord(value)) return value;
  const renamed: Record<string, unknown> = {};
  for (const key in value) renamed[rename(key)] = renameKeys(value[key], rename);
  return renamed;
};

export const keysToCamelCase = <Value>(value: Value) => renameKeys(value, toCamelCase) as CamelCased<Value>;

export const keysToSnakeCase = (value: unknown) => renameKeys(value, toSnakeCase);
