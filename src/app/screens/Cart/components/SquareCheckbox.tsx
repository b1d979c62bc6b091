import { Icon } from '@components/Icon';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { StyleSheet, View } from 'react-native';

/** The checkbox of a row that can be pressed anywhere. */
export const SquareCheckbox = ({ isSelected }: { isSelected: boolean }) => (
  <View style={[styles.box, isSelected && styles.selected]}>
    {isSelected && <Icon name="checkmark" size={scale(9)} color={colors.white} />}
  </View>
);

const SIDE = scale(14);

const styles = StyleSheet.create({
  box: {
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.dustyGray,
    borderRadius: 2,
  },
  selected: { borderColor: colors.oceanGreen, backgroundColor: colors.oceanGreen },
});
