import { CustomText } from '@components/CustomText';
import { SimpleCheckbox } from '@components/SimpleCheckbox';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { formatMoneyNoSpace } from '@utils/money';
import { getTotalTaxes } from '@utils/prices';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** What is on the gift card, whose use can be switched off and on again. */
export const GiftCardBalancePanel = () => {
  const dispatch = useAppDispatch();
  const { prices, pricesLoading, coupon } = useAppSelector(({ cart }) => cart);
  const { giftCard, subtotal = 0, appliedTaxes } = prices;
  const [known, setKnown] = useState(giftCard);

  if (giftCard && giftCard !== known) setKnown(giftCard);
  // Another code has taken its place.
  if (!known || (!giftCard && coupon !== null && coupon !== known.code)) return null;

  const toggle = () => {
    if (giftCard) dispatch(cartActions.removeCoupon());
    else dispatch(cartActions.redeemCoupon(known.code));
  };
  const left = Math.max(0, known.amount - subtotal - getTotalTaxes(appliedTaxes));
  return (
    <View style={styles.panel}>
      <CustomText>
        {strings.BALANCE()}
        <CustomText bold oceanGreen>
          {formatMoneyNoSpace(known.amount)}
        </CustomText>
      </CustomText>
      {giftCard && (
        <CustomText>
          {strings.NEXT_BALANCE()}
          <CustomText bold>{formatMoneyNoSpace(left)}</CustomText>
        </CustomText>
      )}
      <View style={styles.row}>
        <SimpleCheckbox
          selected={giftCard !== undefined}
          loading={pricesLoading}
          accessibilityLabel={strings.USE_GIFT_CARD()}
          onPress={toggle}
        />
        <CustomText style={styles.text}>{strings.USE_GIFT_CARD()}</CustomText>
      </View>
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
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 6 },
  text: { flex: 1 },
});
