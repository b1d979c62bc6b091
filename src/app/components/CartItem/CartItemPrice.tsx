/*
 * Chooses between three ways to show what a line costs: points, free, or money. The displayed
 * number comes from a counting hook, which gets the amount, its format and, for points, its own
 * easing.
 */
import { useCountingPrice } from '@components/AnimatedPriceButton/useCountingPrice';
import { CustomText } from '@components/CustomText';
import { FormerPrice } from '@components/FormerPrice';
import type { CartLine } from '@services/models/cart';
import { useAppSelector } from '@state/hooks';
import { shouldShowLoyalty } from '@state/settings/switches';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { strings } from '@translations/cart';
import { formatCrustoPoints } from '@translations/points';
import { formatDelta, formatMoney } from '@utils/money';
import { Easing, StyleSheet } from 'react-native';

/**
 * While counting, the value passes through fractions, but points are shown whole.
 */
const formatPoints = (points: number) => formatCrustoPoints(Math.round(points));

/** The library's curve ends slightly below 1. */
const pointsEasing = (time: number) => (time < 1 ? Easing.out(Easing.exp)(time) : 1);

/** The price of a cart line in money or points. Extras always cost money. A new price is counted up to. */
export const CartItemPrice = ({ line: { total, discount, subtotal, pointsSpent } }: { line: CartLine }) => {
  const hasLevels = useAppSelector(shouldShowLoyalty);
  // The hook has to run before the early returns, as React needs the same hooks on every render.
  const { price } = useCountingPrice(
    pointsSpent || total,
    pointsSpent ? formatPoints : formatMoney,
    pointsSpent ? pointsEasing : undefined,
  );
  // This comes before the check for free lines, because a line paid with points can have a total
  // of 0. A total above 0 is money on top of the points.
  if (pointsSpent) {
    return (
      <>
        <CustomText bold style={styles.points}>
          {price}
        </CustomText>
        {total > 0 && <CustomText style={fonts.priceFontDark}>{formatDelta(total)}</CustomText>}
      </>
    );
  }
  if (total === 0) {
    return (
      <CustomText bold style={styles.points}>
        {strings.FREE()}
      </CustomText>
    );
  }
  // The price before the discount is shown only if there is a discount and the loyalty switch is
  // on.
  return (
    <>
      {Boolean(discount) && hasLevels && (
        <FormerPrice style={fonts.priceFontLight}>{formatMoney(subtotal)}</FormerPrice>
      )}
      <CustomText style={fonts.priceFontDark}>{price}</CustomText>
    </>
  );
};

const styles = StyleSheet.create({
  points: { color: colors.seaGreen },
});
