import { Collapsible } from '@components/Collapsible';
import { priceWithoutCodesSelector } from '@state/cart/totals';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/cart';
import { formatDiscount } from '@utils/money';
import { SummaryRow } from './SummaryRow';

/** The discount by codes: the gift card's, or else the coupons'. */
export const PinnedCoupons = () => {
  const { giftCard, discount, appliedPromos = [] } = useAppSelector(({ cart }) => cart.prices);
  const most = useAppSelector(priceWithoutCodesSelector);
  const codes = giftCard
    ? [{ id: giftCard.code, value: giftCard.amount }]
    : appliedPromos.flatMap(({ appliedCoupon }) => (discount && appliedCoupon) || []);
  return (
    <Collapsible collapsed={codes.length === 0} shouldAnimate={false}>
      {codes.map(({ id, value }) => (
        <SummaryRow
          key={id}
          label={strings.PINNED_COUPON()}
          value={formatDiscount(Math.min(value, most))}
          highlighted
        />
      ))}
    </Collapsible>
  );
};
