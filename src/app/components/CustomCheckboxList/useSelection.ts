import { type Side, sides } from '@constants/products';
import type { OptionItem, SelectedCheckboxItem } from '@services/models/option';
import { useLatestCallback } from '@utils/useLatestCallback';
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import {
  createSelectedItem,
  getMultiOptionSelectedItems,
  getSelectedItem,
  getSelectedItemsWithTooltip,
  getSingleOptionSelectedItems,
} from './selection';

export interface SelectionProps<Item extends OptionItem> {
  /** When given, the list shows this selection and no other. */
  selected?: readonly SelectedCheckboxItem<Item>[];
  /** Chosen as long as nothing else is. */
  defaultValue?: Item;
  /** Any number of choices instead of one. */
  multiOption?: boolean;
  /** The side of the pizza whose choices the list shows and changes; those of other sides stay. */
  enabledTooltipSide?: Side;
  /** Handed back with each change. */
  category?: string;
  disabled?: boolean;
  /**
   * Tells the new selection and what was pressed, or, after a change of an option's side or quantity, the
   * list's side.
   */
  onChange?: (
    calculatePrice: boolean | undefined,
    selectedItems: readonly SelectedCheckboxItem<Item>[],
    category: string | undefined,
    itemOrSide: SelectedCheckboxItem<Item> | Side | undefined,
  ) => void;
}

export const useSelection = <Item extends OptionItem>(props: SelectionProps<Item>) => {
  const { defaultValue, multiOption = false, enabledTooltipSide: side, disabled = false } = props;
  const [own, setOwn] = useState<readonly SelectedCheckboxItem<Item>[]>([]);
  const [wasDisabled, setWasDisabled] = useState(disabled);
  const selection = props.selected ?? own;

  if (disabled !== wasDisabled) {
    setWasDisabled(disabled);
    if (disabled) setOwn([]);
  }

  const handlePressCheckbox = useLatestCallback((item: SelectedCheckboxItem<Item>) => {
    const afterPress = multiOption ? getMultiOptionSelectedItems : getSingleOptionSelectedItems;
    const next = afterPress(selection, item, side);
    if (next === selection) return;
    setOwn(next);
    props.onChange?.(item.calculatePrice, next, props.category, item);
  });

  const handlePressTooltipOption = useLatestCallback((item: SelectedCheckboxItem<Item>) => {
    const next = getSelectedItemsWithTooltip(selection, item, side);
    setOwn(next);
    props.onChange?.(true, next, props.category, side);
  });

  const applyDefaultValue = useEffectEvent(() => {
    const defaultSide = side || sides.ALL;
    if (!defaultValue || props.selected?.some(selected => selected.side === defaultSide)) return;
    if (getSelectedItem(selection, defaultValue, side)) return;
    const calculatePrice = defaultValue.priceModifier || !defaultValue.base;
    handlePressCheckbox({ ...createSelectedItem(defaultValue, side), calculatePrice });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the default counts anew whenever one of them changes
  useLayoutEffect(() => applyDefaultValue(), [defaultValue, props.selected]);

  return { selection, handlePressCheckbox, handlePressTooltipOption };
};
