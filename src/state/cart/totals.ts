import { ENABLE_GF_TIP } from '@constants/countryConstants';
import { TIP_CONFIG_BY_COUNTRY } from '@constants/tips';
import { isDelivery, isHotspot } from '@services/delivery/dispatchTypes';
import { isGiftCardLine } from '@services/models/cart';
import { getCalculationValue, getSubtotal, getTotalTaxes } from '@utils/prices';
import { getExternalDelivery } from '../delivery/dispatchRules';
import { paymentMethodSelector } from '../payment/selectors';
import type { RootState } from '../rootState';
import { wayOfCart } from './pricedFor';
import { tipSelector } from './tips';

/** Whether nothing but gift cards is in the cart; so too while it is empty. */
export const onlyGiftCardsInCart = ({ cart }: RootState) => cart.prices.items.every(isGiftCardLine);

/** Whether codes have paid for all that the courier brings. */
const hasTotalDiscount = ({ cart }: RootState) => {
  const { items, total } = cart.prices;
  return !ENABLE_GF_TIP && items.length > 0 && total === 0;
};

/** Whether a tip can be given: to the store's own courier, along with an online payment. */
export const shouldUseTipSelector = (state: RootState): boolean => {
  const { deliveryType, selectedStore } = state.delivery;
  return (
    TIP_CONFIG_BY_COUNTRY.enabled &&
    Boolean(paymentMethodSelector(state)?.isOnline) &&
    isDelivery(wayOfCart(state)) &&
    !hasTotalDiscount(state) &&
    !getExternalDelivery(deliveryType, selectedStore).isLastMille
  );
};

/** What the order costs. Gift cards by themselves are sold without taxes. */
export const orderPriceSelector = (state: RootState): number => {
  const { total, appliedTaxes } = state.cart.prices;
  return total - getCalculationValue(onlyGiftCardsInCart(state), getTotalTaxes(appliedTaxes));
};

/** What the customer pays. */
export const totalPriceSelector = (state: RootState): number =>
  orderPriceSelector(state) + getCalculationValue(shouldUseTipSelector(state), tipSelector(state));

/** What the lines cost together, before all that concerns the whole cart. */
export const cartSubtotalSelector = ({ cart }: RootState) => getSubtotal(cart.prices.items);

const minDeliveryPriceSelector = ({ cart, settings }: RootState) => {
  const { minPriceForDelivery, minPriceWithPoints } = settings.orderSettings;
  const hasPoints = cart.prices.items.some(({ withLoyalty }) => withLoyalty);
  return Math.max(minPriceForDelivery ?? 0, (hasPoints && minPriceWithPoints) || 0);
};

/** What is still missing for a delivery. */
export const minDeliveryPriceDiffSelector = (state: RootState) =>
  minDeliveryPriceSelector(state) - (state.cart.prices.subtotal ?? 0);

export const shouldShowMinDeliveryWarning = (state: RootState): boolean =>
  isDelivery(wayOfCart(state)) &&
  minDeliveryPriceDiffSelector(state) > 0 &&
  !state.cart.prices.appliedPromos?.some(({ appliedCoupon }) => appliedCoupon?.overrideMinimumPrice);

/** Whether somebody brings the order. */
export const shouldUsePinnedDeliverySelector = (state: RootState) => {
  const way = wayOfCart(state);
  return isDelivery(way) || isHotspot(way);
};

/** What codes can take off at most: a gift card pays for the delivery, too. */
export const priceWithoutCodesSelector = ({ cart }: RootState) => {
  const { subtotal = 0, appliedTaxes, delivery = 0 } = cart.prices;
  return subtotal + getTotalTaxes(appliedTaxes) + delivery;
};
