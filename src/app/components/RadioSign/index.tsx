import { colors } from '@theme/colors';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  selected: boolean;
  size: number;
  /** The dot's colour. */
  color?: string;
  /** The dot's share of the circle. */
  share?: number;
  /** The circle's style. */
  style?: StyleProp<ViewStyle>;
}

/** A radio button's circle, with a dot if it is selected. The row around it handles presses. */
export const RadioSign = ({ selected, size, color = colors.oceanGreen, share = 0.5, style }: Props) => {
  const dot = (size * share) / 2;
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}>
      {/* The dot is nothing but its border, because browsers with forced colours draw no backgrounds. */}
      {selected && <View style={{ borderWidth: dot, borderRadius: dot, borderColor: color }} />}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
