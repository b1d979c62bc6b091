/*
 * Draws one option as a pressable row and hands back the whole item, not its name, when pressed.
 */
import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { StyleSheet } from 'react-native';

/**
 * A minimum for the row, from which the list's maximum height is computed.
 */
export const ROW_HEIGHT = 50;

interface Props<Item> {
  item: Item;
  itemNameSelector: (item: Item) => string;
  onPress: (item: Item) => unknown;
}

export const ModalDropdownItem = <Item,>({ item, itemNameSelector, onPress }: Props<Item>) => (
  <Touchable onPress={() => onPress(item)} style={styles.row}>
    <CustomText>{itemNameSelector(item)}</CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: ROW_HEIGHT, justifyContent: 'center', paddingVertical: 6 },
});
