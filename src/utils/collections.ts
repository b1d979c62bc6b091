import { isRecord } from './records';

/**
 * Merges the list's records, those of inner lists too, at every depth. Where two hold a value under one key,
 * the first that isn't empty stays.
 */
export const mergeObjects = (list: readonly unknown[]): Record<string, unknown> => {
  const merged = new Map<string, unknown>();
  const records = list.flat(Number.POSITIVE_INFINITY).filter(isRecord);
  for (const [key, value] of records.flatMap(record => Object.entries(record))) {
    const present = merged.get(key);
    if (isRecord(present) && isRecord(value)) merged.set(key, mergeObjects([present, value]));
    else if (!present && value !== undefined) merged.set(key, value);
  }
  return Object.fromEntries(merged);
};

/** The list's elements under their positions "0", "1", ... */
export const arrayToObject = <Item>(list: readonly Item[]): Record<string, Item> =>
  Object.fromEntries(list.entries());

/** Sorts the list in place, by the items' field or by the items themselves. */
export const sortArrayAscendingly = <Item>(list: Item[], key?: keyof Item): Item[] => {
  const compare = <Value>(a: Value, b: Value) => (a > b ? 1 : b > a ? -1 : 0);
  return list.sort((a, b) => (key === undefined ? compare(a, b) : compare(a[key], b[key])));
};

export const reduceDuplicates = <Item>(list: readonly Item[]): Item[] => [...new Set(list)];

const firstOfEach = <Item>(list: readonly Item[], groupOf: (item: Item) => unknown): Item[] => {
  const seen = new Set<unknown>();
  return list.filter(item => !seen.has(groupOf(item)) && seen.add(groupOf(item)));
};

export const reduceDuplicatesByKey = <Item>(list: readonly Item[], key: keyof Item): Item[] =>
  firstOfEach(list, item => item[key]);

type Variant = { id?: unknown; productRequiresSauce?: boolean; isSelected?: boolean };

/**
 * One entry for each group of items that share the field, with the group as its `variants` and the selected
 * one in front. An item that needs a sauce has the sauces as its variants.
 */
export const reduceVariantsByKey = <Item extends Variant>(
  items: readonly Item[],
  key: keyof Item,
  sauceVariants: readonly Item[],
): (Item & { variants?: readonly Item[] })[] => {
  const groupOf = (item: Item) => item[key] ?? item.id;
  return firstOfEach(items, groupOf).map(item => {
    const variants = item.productRequiresSauce
      ? sauceVariants
      : items.filter(other => other[key] === groupOf(item));
    if (variants.length < 2) return { ...item };
    return { ...(variants.find(variant => variant.isSelected) ?? item), variants };
  });
};

export const flattened = <Item>(lists: readonly (Item | readonly Item[])[]): Item[] => lists.flat() as Item[];

/** A list to be mapped into so many placeholders. */
export const createArray = (length: number): undefined[] => Array.from({ length }, () => undefined);

export const isFirstItem = (index: number) => index === 0;

export const isLastItem = (list: readonly unknown[] | undefined, index: number) =>
  list !== undefined && index === list.length - 1;

export const findItemsByKey = <Item, Key extends keyof Item>(
  key: Key,
  value: Item[Key],
  list: readonly Item[],
): Item[] => list.filter(item => item[key] === value);

export const isOdd = (number: number) => number % 2 === 1;
