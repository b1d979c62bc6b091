import { CustomCheckboxList } from '@components/CustomCheckboxList';
import { createSelectedItem } from '@components/CustomCheckboxList/selection';
import type { OptionItem } from '@services/models/option';

export interface ChoiceListProps<Item extends OptionItem> {
  title?: string;
  items: readonly Item[];
  chosenId?: number;
  /** Whether the selected option can be removed. */
  optional?: boolean;
  /** Whether nothing can be selected. */
  disabled?: boolean;
  /** Whether presses are ignored for a moment. */
  paused: boolean;
  /** Receives the selected option; undefined if it was removed. */
  onChoose: (item: Item | undefined) => unknown;
}

/** A list of tiles of which one can be selected. */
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
