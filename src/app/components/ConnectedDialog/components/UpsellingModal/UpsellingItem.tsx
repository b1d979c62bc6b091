import { CustomText } from '@components/CustomText';
import { ProductPicture } from '@components/ProductPicture';
import { Touchable } from '@components/Touchable';
import { IS_SMALL_DEVICE } from '@constants/device';
import type { Suggestion } from '@services/models/menu';
import { alcoholLimitSelector } from '@state/cart/selectors';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { moderateScale } from '@theme/scaling';
import { formatMoney } from '@utils/money';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

interface Props {
  suggestion: Suggestion;
  disabled: boolean;
  onPress: () => unknown;
}

/** A suggested product. A press anywhere on it adds it, if it can be had. */
export const UpsellingItem = ({ suggestion, disabled, onPress }: Props) => {
  const { name, description, pictures, price, entry } = suggestion;
  const { most, isReached } = useAppSelector(alcoholLimitSelector);
  return (
    <Touchable
      aria-label={`${strings.ADD()} ${name}`}
      disabled={disabled || !entry}
      onPress={onPress}
      style={styles.row}
    >
      <ProductPicture pictures={pictures} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText bold textProps={{ numberOfLines: 2 }} style={styles.name}>
          {name}
        </CustomText>
        <CustomText secondary textProps={{ numberOfLines: price ? 3 : 4 }} style={styles.description}>
          {description}
        </CustomText>
        {isReached && entry?.menuable.isAlcohol && (
          <CustomText error>{strings.ALCOHOL_LIMIT_EXCEEDED(most)}</CustomText>
        )}
        {price !== 0 && <CustomText style={fonts.menuItemPrice}>{formatMoney(price).trim()}</CustomText>}
        <CustomText bold center style={[styles.add, !entry && styles.off]}>
          {strings.ADD()}
        </CustomText>
      </View>
    </Touchable>
  );
};

/** A place that a suggestion may take. */
export const UpsellingItemSkeleton = () => (
  <View style={styles.row}>
    <View style={[styles.picture, styles.blank]} />
    <View style={styles.texts}>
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
  texts: { flex: 1, gap: 4 },
  name: { fontSize: IS_SMALL_DEVICE ? 12 : 15, lineHeight: IS_SMALL_DEVICE ? 16 : 20 },
  description: { fontSize: 12, lineHeight: 16 },
  add: {
    alignSelf: 'flex-start',
    marginTop: 2,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: colors.oceanGreen,
    borderRadius: 20,
    fontSize: 13,
    lineHeight: 18,
    color: colors.seaGreen,
  },
  off: { borderColor: colors.silver, color: colors.boulder },
  blank: { backgroundColor: colors.separator },
  line: { height: 14, borderRadius: 4 },
  shortLine: { width: '50%', height: 14, borderRadius: 4 },
});
