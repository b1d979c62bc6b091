type Fields = Readonly<Record<string, unknown>>;

/** Whether the value is a plain record. Lists, dates and files aren't. */
export const isRecord = (value: unknown): value is Fields =>
  Object.prototype.toString.call(value) === '[object Object]';

const entriesOf = <Item extends object>(record: Item) =>
  Object.entries(record) as [keyof Item & string, Item[keyof Item]][];

/** Keeps only the named fields, in the record's own order. */
export const filterByProp = <Item extends object, Key extends keyof Item>(
  record: Item,
  keys: readonly Key[],
): Pick<Item, Key> =>
  Object.fromEntries(entriesOf(record).filter(([key]) => keys.some(kept => kept === key))) as Pick<Item, Key>;

const mergeTwo = (first: Fields, second: Fields): Fields => {
  const merged = { ...first };
  for (const [key, value] of Object.entries(second)) {
    const present = merged[key];
    if (isRecord(present) && isRecord(value)) merged[key] = mergeTwo(present, value);
    else if (value !== undefined) merged[key] ||= value;
  }
  return merged;
};

type Nested<Item> = Item | null | undefined | readonly Nested<Item>[];

const opened = <Item extends Fields>(value: Nested<Item>): Item[] => {
  if (Array.isArray(value)) return value.flatMap(opened<Item>);
  return isRecord(value) ? [value] : [];
};

/** Merges records field by field at every depth. The first value that isn't empty counts. */
export const mergeObjects = <Item extends Fields>(records: readonly Nested<Item>[]) =>
  opened(records).reduce<Fields>(mergeTwo, {}) as Item;

/** Converts a list to a record with the positions as keys. */
export const arrayToObject = <Item>(list: readonly Item[]): Record<string, Item> =>
  Object.fromEntries(list.entries());

/** Builds a record from a list with a reducer. */
export const parseArrayToObject = <Item, Value>(
  list: readonly Item[] | undefined,
  reducer: (record: Record<string, Value>, item: Item) => Record<string, Value>,
) => list?.reduce(reducer, {}) ?? {};

/** Lists the fields that aren't empty, in the order of the keys. */
export const sortByOrderArray = <Value>(
  record: Readonly<Record<string, Value>> | undefined,
  order: readonly string[],
): Record<string, Value> =>
  Object.fromEntries(
    order.flatMap(key => {
      const value = record?.[key];
      return value ? [[key, value]] : [];
    }),
  );

/** Groups a list by category, in the order of the categories. */
export const groupBySortedCategories = <Item, Value>(
  list: readonly Item[] | undefined,
  reducer: (groups: Record<string, Value>, item: Item) => Record<string, Value>,
  order: readonly string[],
) => sortByOrderArray(parseArrayToObject(list, reducer), order);

export const getFirstKey = (record: object): string | undefined => Object.keys(record)[0];

export const getKeyByValue = <Item extends object>(record: Item, value: unknown) =>
  entriesOf(record).find(([, each]) => each === value)?.[0];

export const parseValuestoString = <Item extends object>(record: Item) =>
  Object.fromEntries(entriesOf(record).map(([key, value]) => [key, String(value)])) as Record<
    keyof Item,
    string
  >;

/** Compares two values by their JSON texts: the order of fields matters, and absent values don't. */
export const compareTwoObjects = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);

/** Returns the fields of the second record whose values differ from the first's. */
export const changedFields = <Item extends object>(before: Item, after: Item) =>
  Object.fromEntries(
    Object.entries(after).filter(([key, value]) => value !== before[key as keyof Item]),
  ) as Partial<Item>;

/** Whether the value has no fields or items. This is also true of texts and numbers. */
export const isEmptyObject = (value: unknown) =>
  typeof value !== 'object' || value === null || Object.keys(value).length === 0;

export const hasUndefinedValues = (record: object) => Object.values(record).includes(undefined);
