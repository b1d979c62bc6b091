import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import type { Prices } from '@services/models/cart';
import { cartActions } from '@state/cart/actions';
import { priceWithoutCodesSelector } from '@state/cart/totals';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { formatMoneyNoSpace } from '@utils/money';
import { StyleSheet, View } from 'react-native';
import { SquareCheckbox } from '../SquareCheckbox';

interface Props {
  card: NonNullable<Prices['giftCard']>;
  /** Whether the gift card pays for this cart. */
  isUsed: boolean;
}

/** Shows a gift card's balance, and lets the customer switch its use off and on. */
export const GiftCardBalancePanel = ({ card, isUsed }: Props) => {
  const dispatch = useAppDispatch();
  const pricesLoading = useAppSelector(({ cart }) => cart.pricesLoading);
  const left = Math.max(0, card.amount - useAppSelector(priceWithoutCodesSelector));

  const toggle = () =>
    isUsed ? dispatch(cartActions.removeCoupon()) : dispatch(cartActions.redeemCoupon(card.code));

  return (
    <View style={styles.panel}>
      <CustomText>
        {strings.BALANCE()}
        <CustomText bold oceanGreen>
          {formatMoneyNoSpace(card.amount)}
        </CustomText>
      </CustomText>
      {isUsed && (
        <CustomText>
          {strings.NEXT_BALANCE()}
          <CustomText bold>{formatMoneyNoSpace(left)}</CustomText>
        </CustomText>
      )}
      <Touchable
        role="checkbox"
        aria-checked={isUsed}
        aria-busy={pricesLoading}
        disabled={pricesLoading}
        hitSlop={10}
        onPress={toggle}
        style={[styles.row, pricesLoading && styles.busy]}
      >
        <SquareCheckbox isSelected={isUsed} />
        <CustomText style={styles.text}>{strings.USE_GIFT_CARD()}</CustomText>
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {
    gap: 6,
    marginTop: 16,
    paddingVertical: 16,
    paddingHorizontal: 24,
    borderRadius: 4,
    backgroundColor: colors.wildSand,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  busy: { opacity: 0.5 },
  text: { flex: 1 },
});
