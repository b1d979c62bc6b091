/*
 * Shows a discount and the price before it side by side in a coloured badge, divided by a dashed
 * line.
 */
import { CustomText } from '@components/CustomText';
import { FormerPrice } from '@components/FormerPrice';
import { colors } from '@theme/colors';
import { formatMoney } from '@utils/money';
import { StyleSheet, View } from 'react-native';
import { DashedSeparator } from './DashedSeparator';

interface Props {
  /** The discount as a percentage. */
  menuDiscount: number;
  /** The price before the discount. */
  initialPrice?: number;
}

/**
 * `menuDiscount` has to be positive, because the minus sign is added here: 20 becomes "-20%".
 */
export const DiscountBadge = ({ menuDiscount, initialPrice }: Props) => (
  <View style={styles.badge}>
    <CustomText bold style={styles.text}>{`-${menuDiscount}%`}</CustomText>
    <DashedSeparator dashStyle={styles.dash} />
    <FormerPrice style={styles.text}>{formatMoney(initialPrice).trim()}</FormerPrice>
  </View>
);

/**
 * `dash` only replaces the separator's default colour; its size still comes from
 * `DashedSeparator`.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: colors.thunderbird,
  },
  text: { fontSize: 13, color: colors.white },
  dash: { backgroundColor: colors.white },
});
