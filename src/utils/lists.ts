/**
 * Sorts the list in place, by the field under the key if one is given. Values that can't be compared count as equal.
 */
export const sortArrayAscendingly = <Item>(list: Item[], key?: keyof Item) => {
  const fieldOf = (item: Item) => (key === undefined ? item : item[key]) as string | number;
  const isAfter = (one: Item, other: Item) => Number(fieldOf(one) > fieldOf(other));
  return list.sort((one, other) => isAfter(one, other) - isAfter(other, one));
};

export const reduceDuplicates = <Item>(list: readonly Item[]) => [...new Set(list)];

/** Keeps the first item for each value under the key. */
export const reduceDuplicatesByKey = <Item>(list: readonly Item[], key: keyof Item) =>
  list.filter((item, index) => list.findIndex(each => each[key] === item[key]) === index);

export const findItemsByKey = <Item, Key extends keyof Item>(
  key: Key,
  value: Item[Key],
  list: readonly Item[],
) => list.filter(item => item[key] === value);

export const flattened = <Item>(lists: readonly (Item | readonly Item[])[]) => lists.flat() as Item[];

/** Creates a list of empty places, to be mapped. */
export const createArray = (count: number): undefined[] => Array.from({ length: count });

export const isFirstItem = (index: number) => index === 0;

export const isLastItem = (list: readonly unknown[] | undefined, index: number) => index + 1 === list?.length;

interface Variant {
  id: number;
  isSelected?: boolean;
  productRequiresSauce?: boolean;
}

/**
 * Joins items with the same value under the key into one that has all of them as its variants. It takes the selected
 * item, if there is one. A product that needs a sauce keeps its sauces as variants.
 */
export const reduceVariantsByKey = <Item extends Variant>(
  items: readonly Item[],
  key: keyof Item,
  sauceVariants: readonly Item[] = [],
): (Item & { variants?: readonly Item[] })[] => {
  const groupOf = (item: Item) => item[key] ?? item.id;
  return items
    .filter((item, index) => items.findIndex(each => groupOf(each) === groupOf(item)) === index)
    .map(item => {
      const variants = item.productRequiresSauce
        ? sauceVariants
        : items.filter(each => groupOf(each) === groupOf(item));
      if (variants.length < 2) return { ...item };
      return { ...(variants.find(({ isSelected }) => isSelected) ?? item), variants };
    });
};
