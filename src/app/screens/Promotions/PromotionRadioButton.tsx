import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { StyleSheet, View } from 'react-native';

interface Props {
  selected?: boolean;
  disabled?: boolean;
}

/** The sign of one of several options, which the whole of its row chooses. */
export const PromotionRadioButton = ({ selected = false, disabled = false }: Props) => (
  <View style={[styles.circle, disabled && { borderColor: colors.alto }]}>
    {selected && <View style={[styles.dot, disabled && { backgroundColor: colors.alto }]} />}
  </View>
);

const SIZE = scale(20);

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.boulder,
    borderRadius: SIZE / 2,
  },
  dot: { width: '75%', height: '75%', borderRadius: SIZE / 2, backgroundColor: colors.oceanGreen },
});
