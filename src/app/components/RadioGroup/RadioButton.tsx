import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  label: string;
  /** Whether it is the one that holds. */
  value: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const RadioButton = ({ label, value, onPress, style }: Props) => (
  <Touchable role="radio" aria-checked={value} onPress={onPress} style={[styles.row, style]}>
    <View style={styles.circle}>{value && <View style={styles.dot} />}</View>
    <CustomText doveGray>{label}</CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  circle: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.oceanGreen,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.oceanGreen },
});
