import { getCheckboxSideIcon } from '@components/CustomCheckboxList/components/CustomCheckbox/sides';
import { ModalDropdown } from '@components/ModalDropdown';
import { Separator } from '@components/Separator';
import { type Side, sides } from '@constants/products';
import { colors } from '@theme/colors';
import { strings } from '@translations/pizzas';
import { formatMoney } from '@utils/money';
import { StyleSheet, View } from 'react-native';

/** A pizza that the customer can choose. */
export interface Speciality {
  /** The product's id. */
  id: number;
  name: string;
  /** The surcharge for this pizza. */
  delta?: number;
}

interface Props<Item extends Speciality> {
  items: readonly Item[];
  chosenId?: number;
  side: Side;
  onChoose: (item: Item) => unknown;
}

const labelOf = ({ name, delta }: Speciality) => (delta ? `${name}   |   +  ${formatMoney(delta)}` : name);

const placeholders = {
  [sides.ALL]: '',
  [sides.LEFT]: strings.HALF(1).toLowerCase(),
  [sides.RIGHT]: strings.HALF(2).toLowerCase(),
};

/** Shows which pizza is being designed, and lets the customer choose another. */
export const SpecialitySelector = <Item extends Speciality>(props: Props<Item>) => {
  const { items, chosenId, side, onChoose } = props;
  const chosen = items.find(({ id }) => id === chosenId);
  if (items.length < 2) return null;
  return (
    <View style={styles.selector}>
      <Separator text={strings.SPECIALTY()} />
      <ModalDropdown
        items={items}
        selectedOption={chosen ? labelOf(chosen) : `${strings.SELECTOR_HALF()} ${placeholders[side]}`}
        itemNameSelector={labelOf}
        leftIcon={getCheckboxSideIcon(side)}
        closeOnOverlayPress
        onSelectItem={onChoose}
        style={styles.field}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  selector: { gap: 10 },
  field: { paddingVertical: 6, borderWidth: 1, borderColor: colors.alto, borderRadius: 4 },
});
