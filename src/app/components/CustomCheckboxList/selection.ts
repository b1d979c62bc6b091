import { type Side, sides } from '@constants/products';
import type { OptionItem, SelectedCheckboxItem } from '@services/models/option';

/** What a list is told of the options that can be chosen: their keys, or ingredients by category and id. */
export type EnabledItems = readonly (string | number | Pick<OptionItem, 'category' | 'id'>)[];

type Selection<Item extends OptionItem> = readonly SelectedCheckboxItem<Item>[];

/** A list for one side of a pizza sees only that side's choices; one without a side sees all of them. */
const isMatch =
  ({ id }: OptionItem, listSide: Side | undefined) =>
  (selected: SelectedCheckboxItem) =>
    selected.id === id && (!listSide || selected.side === listSide);

/** A choice as a press makes it. An option that was chosen before keeps its own side and quantity. */
export const createSelectedItem = <Item extends OptionItem>(
  item: Item,
  listSide: Side | undefined,
): SelectedCheckboxItem<Item> => ({ side: listSide || sides.ALL, quantity: 1, ...item });

export const getSelectedItem = <Item extends OptionItem>(
  selection: Selection<Item>,
  item: OptionItem,
  listSide: Side | undefined,
) => selection.find(isMatch(item, listSide));

/** The selection after a press in a list with any number of choices. */
export const getMultiOptionSelectedItems = <Item extends OptionItem>(
  selection: Selection<Item>,
  item: SelectedCheckboxItem<Item>,
  listSide: Side | undefined,
): Selection<Item> => {
  const matches = isMatch(item, listSide);
  return selection.some(matches) ? selection.filter(selected => !matches(selected)) : [...selection, item];
};

/** The selection with a new side or quantity of an option. */
export const getSelectedItemsWithTooltip = <Item extends OptionItem>(
  selection: Selection<Item>,
  item: SelectedCheckboxItem<Item>,
  listSide: Side | undefined,
): Selection<Item> => {
  const matches = isMatch(item, listSide);
  return selection.map(selected => (matches(selected) ? item : selected));
};

/** The selection after a press in a list with a single choice, which can change but not be taken back. */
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
