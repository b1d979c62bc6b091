import { colors } from '@theme/colors';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  selected: boolean;
  size: number;
  /** Of the dot. */
  color?: string;
  /** How much of the circle the dot takes. */
  share?: number;
  /** Of the circle. */
  style?: StyleProp<ViewStyle>;
}

/** The sign of one of several options, with a dot once it is chosen. The row around it takes the presses. */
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
