/*
 * Draws one choice of a radio group as a pressable row with a 16-point circle and its label. It
 * keeps no state: the caller passes the selection in and changes it in response to a press.
 */
import { CustomText } from '@components/CustomText';
import { RadioSign } from '@components/RadioSign';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  label: string;
  /** Whether this option is selected. */
  value: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const RadioButton = ({ label, value, onPress, style }: Props) => (
  <Touchable role="radio" aria-checked={value} onPress={onPress} style={[styles.row, style]}>
    <RadioSign selected={value} size={16} style={styles.sign} />
    <CustomText doveGray>{label}</CustomText>
  </Touchable>
);

/**
 * The row is at least 44 high although the circle measures only 16, which leaves enough room for a
 * finger.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  sign: { borderColor: colors.oceanGreen, backgroundColor: colors.white },
});
