import { CustomText } from '@components/CustomText';
import { tipSelector } from '@state/cart/tips';
import {
  buysOnlyGiftCards,
  shouldUsePinnedDeliverySelector,
  shouldUseTipSelector,
  subtotalSelector,
} from '@state/cart/totals';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/cart';
import { formatDiscount, formatMoney } from '@utils/money';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddTip } from './AddTip';
import { CartCard } from './CartCard';
import { PointsToEarnRow } from './PointsToEarnRow';

interface RowProps {
  label: string;
  value: string;
  highlighted?: boolean;
}

const Row = ({ label, value, highlighted = false }: RowProps) => (
  <View style={styles.row}>
    <CustomText style={styles.label}>{label}</CustomText>
    <CustomText bold={highlighted} oceanGreen={highlighted}>
      {value}
    </CustomText>
  </View>
);

interface Props {
  /** What keeps the order from being given. */
  warning: ReactNode;
  acceptance: ReactNode;
}

/** What the order costs, and why. */
export const SummaryCard = ({ warning, acceptance }: Props) => {
  const {
    subtotal,
    discount,
    delivery,
    giftCard,
    appliedPromos = [],
    appliedTaxes,
  } = useAppSelector(({ cart }) => cart.prices);
  const most = useAppSelector(subtotalSelector);
  const isDelivered = useAppSelector(shouldUsePinnedDeliverySelector);
  const freeFrom = useAppSelector(({ settings }) => settings.settings.minimumValueForFreeDelivery);
  const hasTaxes = !useAppSelector(buysOnlyGiftCards);
  const canTip = useAppSelector(shouldUseTipSelector);
  const tip = useAppSelector(tipSelector);
  const codes = giftCard
    ? [{ id: giftCard.code, value: giftCard.amount }]
    : appliedPromos.flatMap(({ appliedCoupon }) => (discount && appliedCoupon) || []);

  return (
    <CartCard title={strings.SUMMARY()}>
      {warning}
      <View style={styles.rows}>
        <Row label={strings.SUBTOTAL()} value={formatMoney(subtotal)} />
        {codes.map(({ id, value }) => (
          <Row
            key={id}
            label={strings.PINNED_COUPON()}
            value={formatDiscount(Math.min(value, most))}
            highlighted
          />
        ))}
        {isDelivered && (
          <Row
            label={`${strings.PINNED_DELIVERY()}:`}
            value={delivery ? formatMoney(delivery) : strings.FREE()}
          />
        )}
        {isDelivered && Boolean(freeFrom && delivery) && (
          <CustomText center style={styles.freeDelivery}>
            {`${strings.DELIVERY_FREE().trim()} `}
            <CustomText oceanGreen>{formatMoney(freeFrom)}</CustomText>
          </CustomText>
        )}
        {hasTaxes &&
          appliedTaxes?.map(({ description, charge }) => (
            <Row key={description} label={`${description}:`} value={formatMoney(charge)} />
          ))}
      </View>
      {canTip && <AddTip />}
      {canTip && tip > 0 && <Row label={strings.PINNED_TIP()} value={formatMoney(tip)} />}
      <PointsToEarnRow />
      {acceptance}
    </CartCard>
  );
};

const styles = StyleSheet.create({
  rows: { gap: 6, marginVertical: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
  freeDelivery: { padding: 8, borderWidth: 1, borderColor: colors.separator, borderRadius: 4 },
});
