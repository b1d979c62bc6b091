import { type Side, sides } from '@constants/products';
import type { OptionItem, SelectedCheckboxItem } from '@services/models/option';

/** The options that can be selected, by their keys or, for ingredients, by category and id. */
export type EnabledItems = readonly (string | number | Pick<OptionItem, 'category' | 'id'>)[];

type Selection<Item extends OptionItem> = readonly SelectedCheckboxItem<Item>[];

/** Whether a selected item belongs to the list. A list for one side of a pizza ignores items of other sides. */
const isMatch =
  ({ id }: OptionItem, listSide: Side | undefined) =>
  (selected: SelectedCheckboxItem) =>
    selected.id === id && (!listSide || selected.side === listSide);

/** Creates the selected item for a pressed option. If it was selected before, it keeps its side and quantity. */
export const createSelectedItem = <Item extends OptionItem>(
  item: Item,
  listSide: Side | undefined,
): SelectedCheckboxItem<Item> => ({ side: listSide || sides.ALL, quantity: 1, ...item });

export const getSelectedItem = <Item extends OptionItem>(
  selection: Selection<Item>,
  item: OptionItem,
  listSide: Side | undefined,
) => selection.find(isMatch(item, listSide));

/** Returns the selection after a press in a list with multiple choices. */
export const getMultiOptionSelectedItems = <Item extends OptionItem>(
  selection: Selection<Item>,
  item: SelectedCheckboxItem<Item>,
  listSide: Side | undefined,
): Selection<Item> => {
  const matches = isMatch(item, listSide);
  return selection.some(matches) ? selection.filter(selected => !matches(selected)) : [...selection, item];
};

/** Returns the selection after a change of an option's side or quantity. */
export const getSelectedItemsWithTooltip = <Item extends OptionItem>(
  selection: Selection<Item>,
  item: SelectedCheckboxItem<Item>,
  listSide: Side | undefined,
): Selection<Item> => {
  const matches = isMatch(item, listSide);
  return selection.map(selected => (matches(selected) ? item : selected));
};

/** Returns the selection after a press in a list with a single choice, which can be changed but not removed. */
export const getSingleOptionSelectedItems = <Item extends OptionItem>(
  selection: Selection<Item>,
  item: SelectedCheckboxItem<Item>,
  listSide: Side | undefined,
): Selection<Item> => {
  if (getSelectedItem(selection, item, listSide)) return selection;
  if (!listSide) return [item];
  return selection.some(({ side }) => side === listSide)
    ? selection.map(selected => (selected.side === listSide ? item : selected))
    : [...selection, item];
};

export const isItemDisabled = (enabledItems: EnabledItems | undefined, item: OptionItem) =>
  enabledItems !== undefined &&
  !enabledItems.some(enabled =>
    typeof enabled === 'object'
      ? Boolean(item.category) && enabled.category === item.category && enabled.id === item.id
      : !item.category && enabled === item.option,
  );

export const isItemDelta = (delta: unknown, priceModifier = false, base = false) =>
  typeof delta === 'number' && priceModifier && !base;
