import { ENABLE_GF_TIP } from '@constants/countryConstants';
import { TIP_CONFIG_BY_COUNTRY } from '@constants/tips';
import type { Cost } from '@services/cart/cost';
import { isDelivery, isHotspot } from '@services/delivery/dispatchTypes';
import { isGiftCardLine } from '@services/models/cart';
import { getCalculationValue, getSubtotal, getTotalTaxes } from '@utils/prices';
import { getExternalDelivery } from '../delivery/dispatchRules';
import { paymentMethodSelector } from '../payment/selectors';
import type { RootState } from '../rootState';
import { cartDeliveryType } from './pricedFor';
import { tipSelector } from './tips';

/** Whether the cart holds nothing but gift cards. This is also true of an empty cart. */
export const onlyGiftCardsInCart = ({ cart }: RootState) => cart.prices.items.every(isGiftCardLine);

/** Whether codes have paid for everything that the courier brings. */
const hasTotalDiscount = ({ cart }: RootState) => {
  const { items, total } = cart.prices;
  return !ENABLE_GF_TIP && items.length > 0 && total === 0;
};

/** Whether the order can have a tip: it must be delivered by the store's own courier, and be paid online. */
export const shouldUseTipSelector = (state: RootState): boolean => {
  const { deliveryType, selectedStore } = state.delivery;
  return (
    TIP_CONFIG_BY_COUNTRY.enabled &&
    Boolean(paymentMethodSelector(state)?.isOnline) &&
    isDelivery(cartDeliveryType(state)) &&
    !hasTotalDiscount(state) &&
    !getExternalDelivery(deliveryType, selectedStore).isLastMille
  );
};

/** The order's price. Carts that hold only gift cards are sold without taxes. */
export const orderPriceSelector = (state: RootState): number => {
  const { total, appliedTaxes } = state.cart.prices;
  return total - getCalculationValue(onlyGiftCardsInCart(state), getTotalTaxes(appliedTaxes));
};

/** The total that the customer pays. */
export const totalPriceSelector = (state: RootState): number =>
  orderPriceSelector(state) + getCalculationValue(shouldUseTipSelector(state), tipSelector(state));

export const costSelector = (state: RootState): Cost => ({
  total: totalPriceSelector(state),
  pointsSpent: state.cart.prices.pointsSpent,
});

/** The sum of all lines, before fees, discounts and taxes of the whole cart. */
export const cartSubtotalSelector = ({ cart }: RootState) => getSubtotal(cart.prices.items);

const minDeliveryPriceSelector = ({ cart, settings }: RootState) => {
  const { minPriceForDelivery, minPriceWithPoints } = settings.orderSettings;
  const hasPoints = cart.prices.items.some(({ withLoyalty }) => withLoyalty);
  return Math.max(minPriceForDelivery ?? 0, (hasPoints && minPriceWithPoints) || 0);
};

/** The amount that is missing to reach the minimum for a delivery. */
export const minDeliveryPriceDiffSelector = (state: RootState) =>
  minDeliveryPriceSelector(state) - (state.cart.prices.subtotal ?? 0);

export const shouldShowMinDeliveryWarning = (state: RootState): boolean =>
  isDelivery(cartDeliveryType(state)) &&
  minDeliveryPriceDiffSelector(state) > 0 &&
  !state.cart.prices.appliedPromos?.some(({ appliedCoupon }) => appliedCoupon?.overrideMinimumPrice);

/** Whether the order is delivered to the customer. */
export const shouldUsePinnedDeliverySelector = (state: RootState) => {
  const way = cartDeliveryType(state);
  return isDelivery(way) || isHotspot(way);
};

/** The amount that a code can pay for at most. A gift card also pays for the delivery. */
export const priceWithoutCodesSelector = ({ cart }: RootState) => {
  const { subtotal = 0, appliedTaxes, delivery = 0 } = cart.prices;
  return subtotal + getTotalTaxes(appliedTaxes) + delivery;
};
