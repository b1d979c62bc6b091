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
  const round = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 });
  return (
    <View style={[styles.circle, round(size), style]}>
      {selected && <View style={[round(size * share), { backgroundColor: color }]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
