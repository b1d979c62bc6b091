/** Whether the value has fields of its own to read: lists, dates and files don't count. */
export const isRecord = (value: unknown): value is Readonly<Record<string, unknown>> =>
  Object.prototype.toString.call(value) === '[object Object]';

const entriesOf = <Item extends object>(record: Item) =>
  Object.entries(record) as [keyof Item & string, Item[keyof Item]][];

/** Only the named fields, in the record's own order. */
export const filterByProp = <Item extends object, Key extends keyof Item>(
  record: Item,
  keys: readonly Key[],
): Pick<Item, Key> =>
  Object.fromEntries(entriesOf(record).filter(([key]) => keys.some(kept => kept === key))) as Pick<Item, Key>;

/** The named fields that aren't empty, in the order of the names. */
export const sortByOrderArray = <Value>(
  record: Readonly<Record<string, Value>> | undefined,
  order: readonly string[],
): Record<string, Value> => {
  const sorted: Record<string, Value> = {};
  for (const key of order) {
    const value = record?.[key];
    if (value) sorted[key] = value;
  }
  return sorted;
};

export const getKeyByValue = <Item extends object>(record: Item, value: unknown) =>
  entriesOf(record).find(([, held]) => held === value)?.[0];

export const parseValuestoString = (record: object): Record<string, string> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, String(value)]));

export const getFirstKey = (record: object): string | undefined => Object.keys(record)[0];

type Reducer<Item, Result> = (result: Result, item: Item, index: number) => Result;

export const parseArrayToObject = <Item, Value>(
  list: readonly Item[] | undefined,
  reducer: Reducer<Item, Record<string, Value>>,
): Record<string, Value> => list?.reduce(reducer, {}) || {};

export const groupBySortedCategories = <Item, Value>(
  list: readonly Item[] | undefined,
  reducer: Reducer<Item, Record<string, Value>>,
  order: readonly string[],
): Record<string, Value> => sortByOrderArray(parseArrayToObject(list, reducer), order);

/** Compares as JSON does: the order of fields counts, absent ones don't. */
export const compareTwoObjects = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);

/** Whether there is nothing in it; so too for whatever is no object. */
export const isEmptyObject = (value: unknown) =>
  typeof value !== 'object' || value === null || Object.keys(value).length === 0;

export const hasUndefinedValues = (record: object) =>
  Object.values(record).some(value => value === undefined);
