import { CustomCheckboxList } from '@components/CustomCheckboxList';
import { createSelectedItem } from '@components/CustomCheckboxList/selection';
import type { OptionItem } from '@services/models/option';

export interface ChoiceListProps<Item extends OptionItem> {
  title?: string;
  items: readonly Item[];
  chosenId?: number;
  /** What is chosen can be given back. */
  optional?: boolean;
  /** There is nothing to choose now. */
  disabled?: boolean;
  /** Takes no presses for a moment. */
  paused: boolean;
  /** Gets nothing when the choice is given back. */
  onChoose: (item: Item | undefined) => unknown;
}

/** Tiles of which one can be chosen. */
export const ChoiceList = <Item extends OptionItem>(props: ChoiceListProps<Item>) => {
  const { items, chosenId, optional = false, disabled = false } = props;
  return (
    <CustomCheckboxList
      title={props.title}
      items={items}
      selected={items.filter(({ id }) => id === chosenId).map(item => createSelectedItem(item, undefined))}
      multiOption={optional}
      isFull={disabled}
      paused={props.paused}
      onChange={(_, chosen) => props.onChoose(chosen.find(({ id }) => id !== chosenId))}
    />
  );
};
