import {
  onlyGiftCardsInCart,
  shouldUsePinnedDeliverySelector,
  shouldUseTipSelector,
} from '@state/cart/totals';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/cart';
import { formatMoney } from '@utils/money';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddTip } from '../AddTip';
import { CartCard } from '../CartCard';
import { PointsToEarnRow } from '../PointsToEarnRow';
import { PinnedCoupons } from './PinnedCoupons';
import { PinnedDelivery } from './PinnedDelivery';
import { PinnedTip } from './PinnedTip';
import { SummaryRow } from './SummaryRow';

interface Props {
  /** The reason why the order can't be placed yet. */
  warning: ReactNode;
  acceptance: ReactNode;
}

/** Lists the parts of the order's price. */
export const SummaryCard = ({ warning, acceptance }: Props) => {
  const { subtotal, appliedTaxes } = useAppSelector(({ cart }) => cart.prices);
  const isDelivered = useAppSelector(shouldUsePinnedDeliverySelector);
  const hasTaxes = !useAppSelector(onlyGiftCardsInCart);
  const canTip = useAppSelector(shouldUseTipSelector);

  return (
    <CartCard title={strings.SUMMARY()}>
      {warning}
      <View style={styles.rows}>
        <SummaryRow label={strings.SUBTOTAL()} value={formatMoney(subtotal)} />
        <PinnedCoupons />
        {isDelivered && <PinnedDelivery />}
        {hasTaxes &&
          appliedTaxes?.map(({ description, charge }) => (
            <SummaryRow key={description} label={`${description}:`} value={formatMoney(charge)} />
          ))}
      </View>
      {canTip && <AddTip />}
      <PinnedTip />
      <PointsToEarnRow />
      {acceptance}
    </CartCard>
  );
};

const styles = StyleSheet.create({
  rows: { marginVertical: 9 },
});
