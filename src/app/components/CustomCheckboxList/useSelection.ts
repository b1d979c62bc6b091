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
  /** The selection, if the caller stores it. */
  selected?: readonly SelectedCheckboxItem<Item>[];
  /** The option that is selected if no other is. */
  defaultValue?: Item;
  /** Whether several options can be selected. */
  multiOption?: boolean;
  /** The side of the pizza that the list concerns. Selected items of other sides remain unchanged. */
  enabledTooltipSide?: Side;
  /** A category that `onChange` receives. */
  category?: string;
  disabled?: boolean;
  /**
   * Receives the new selection and the pressed option. After a change of side or quantity, it receives the list's side
   * in place of the option.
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
