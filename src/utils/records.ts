type Fields = Readonly<Record<string, unknown>>;

/** Whether the value has fields of its own to read: lists, dates and files don't count. */
export const isRecord = (value: unknown): value is Fields =>
  Object.prototype.toString.call(value) === '[object Object]';

const entriesOf = <Item extends object>(record: Item) =>
  Object.entries(record) as [keyof Item & string, Item[keyof Item]][];

/** Only the named fields, in the record's own order. */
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

/** One record of all, field by field at every depth: of two values the first stays, unless it is empty. */
export const mergeObjects = <Item extends Fields>(records: readonly Nested<Item>[]) =>
  opened(records).reduce<Fields>(mergeTwo, {}) as Item;

/** The list's items by their positions. */
export const arrayToObject = <Item>(list: readonly Item[]): Record<string, Item> =>
  Object.fromEntries(list.entries());

/** What the reducer makes of the list, beginning with an empty record. */
export const parseArrayToObject = <Item, Value>(
  list: readonly Item[] | undefined,
  reducer: (record: Record<string, Value>, item: Item) => Record<string, Value>,
) => list?.reduce(reducer, {}) ?? {};

/** The fields that hold something, in the order of the keys. */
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

/** The list by categories, in their order. */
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

/** As they are written: the order of their fields counts, and absent values don't. */
export const compareTwoObjects = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);

/** Anything without fields or items counts as empty, texts and numbers too. */
export const isEmptyObject = (value: unknown) =>
  typeof value !== 'object' || value === null || Object.keys(value).length === 0;

export const hasUndefinedValues = (record: object) => Object.values(record).includes(undefined);
