import { colors } from '@theme/colors';
import { createArray } from '@utils/lists';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  /** The number of dashes. */
  amount?: number;
  style?: StyleProp<ViewStyle>;
  dashStyle?: StyleProp<ViewStyle>;
}

/** A dashed line between elements of a row. */
export const DashedSeparator = ({ amount = 4, style, dashStyle }: Props) => (
  <View style={[styles.column, style]}>
    {createArray(amount).map((_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: one is like the other
      <View key={index} style={[styles.dash, dashStyle]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', justifyContent: 'space-between', marginVertical: 3 },
  dash: { width: 1, height: 3, backgroundColor: colors.silver },
});
