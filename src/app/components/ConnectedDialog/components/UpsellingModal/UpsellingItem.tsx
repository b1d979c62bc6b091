import { ProductPicture } from '@components/ProductPicture';
import { Touchable } from '@components/Touchable';
import type { Suggestion } from '@services/models/menu';
import { colors } from '@theme/colors';
import { moderateScale } from '@theme/scaling';
import { strings } from '@translations/menu';
import { StyleSheet, View } from 'react-native';
import { UpsellingItemDescription } from './UpsellingItemDescription';

interface Props {
  suggestion: Suggestion;
  disabled: boolean;
  onPress: () => unknown;
}

/** A suggested product. A press anywhere on it adds it, if it can be had. */
export const UpsellingItem = ({ suggestion, disabled, onPress }: Props) => {
  const { name, description, pictures, price, entry } = suggestion;
  return (
    <Touchable
      aria-label={`${strings.ADD()} ${name}`}
      disabled={disabled || !entry}
      onPress={onPress}
      style={styles.row}
    >
      <ProductPicture pictures={pictures} style={styles.picture} />
      <UpsellingItemDescription
        name={name}
        description={description}
        foodType={entry?.menuable.foodType}
        isAlcohol={entry?.menuable.isAlcohol}
        price={price}
        isEnabled={entry !== undefined}
      />
    </Touchable>
  );
};

/** The placeholder for a suggestion that is loading. */
export const UpsellingItemSkeleton = () => (
  <View style={styles.row}>
    <View style={[styles.picture, styles.blank]} />
    <View style={styles.lines}>
      <View style={[styles.line, styles.blank]} />
      <View style={[styles.line, styles.blank]} />
      <View style={[styles.shortLine, styles.blank]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: moderateScale(160),
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  picture: { width: '40%', height: moderateScale(125), borderRadius: 6 },
  blank: { backgroundColor: colors.separator },
  lines: { flex: 1, gap: 4 },
  line: { height: 14, borderRadius: 4 },
  shortLine: { width: '50%', height: 14, borderRadius: 4 },
});
