import { isRecord } from './records';

/** Checks whether a value has a type's form, as far as the app relies on it. */
export type Shape<Value> = (value: unknown) => value is Value;

export const isText: Shape<string> = value => typeof value === 'string';

export const isNumber: Shape<number> = value => typeof value === 'number';

export const listOf =
  <Item>(isItem: Shape<Item>): Shape<Item[]> =>
  (value): value is Item[] =>
    Array.isArray(value) && value.every(isItem);

export const recordOf =
  <Value>(isValue: Shape<Value>): Shape<Record<string, Value>> =>
  (value): value is Record<string, Value> =>
    isRecord(value) && Object.values(value).every(isValue);

/** Checks a record's fields. Other fields may hold anything. */
export const withFields =
  <Value extends object>(fields: { [Key in keyof Value]?: Shape<Value[Key]> }): Shape<Value> =>
  (value): value is Value =>
    isRecord(value) &&
    Object.entries(fields).every(([key, hasForm]) => (hasForm as Shape<unknown>)(value[key]));

export const oneOf =
  <Value>(values: readonly Value[]): Shape<Value> =>
  (value): value is Value =>
    values.some(known => known === value);
