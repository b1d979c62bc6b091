import { isIos } from '@constants/device';
import {
  CARD_TYPE,
  MAX_DELIVERY_CASH_PEYA,
  PAYMENT_METHODS,
  type PaymentMethodKey,
  SAVE_CARD_PAYMENT_METHODS,
  SAVES_CARDS_BY_PAYING,
} from '@constants/payments';
import { routes } from '@constants/routes';
import { createSelector } from '@reduxjs/toolkit';
import { isHotspot, isPickUp, isZiduruvar } from '@services/delivery/dispatchTypes';
import { isGiftCardLine } from '@services/models/cart';
import {
  type PaymentMethod,
  paymentMethodData,
  paymentMethodDataForCards,
  withVouchers,
} from '@services/payments/methods';
import { strings } from '@translations/cart';
import { isLoggedUserSelector } from '../auth/selectors';
import { getExternalDelivery } from '../delivery/dispatchRules';
import { getCurrentRouteName } from '../nav/selectors';
import type { RootState } from '../rootState';

const { CASH, CREDIT, POWERTRANZ, APPLEPAY } = PAYMENT_METHODS;

const typeOf = ({ delivery }: RootState) => delivery.deliveryType;
const methodsOfStore = ({ delivery }: RootState) => delivery.selectedStore?.paymentMethods;

/** Who brings the order of this moment. */
const courierOf = ({ delivery }: RootState) =>
  getExternalDelivery(delivery.deliveryType, delivery.selectedStore);

/** Couriers of the partner carry only so much cash. */
export const peyaCashLimitCondition = (state: RootState) => {
  const { isLastMille, isPedidosYa } = courierOf(state);
  return (
    isLastMille &&
    isPedidosYa &&
    MAX_DELIVERY_CASH_PEYA > 0 &&
    state.cart.prices.total > MAX_DELIVERY_CASH_PEYA
  );
};

/** Their couriers have no terminal for cards. */
const hasNoTerminal = (state: RootState) => {
  const { isLastMille, isDeeliver, isPedidosYa, isTwoGo } = courierOf(state);
  return isLastMille && (isDeeliver || isPedidosYa || isTwoGo);
};

const keys: readonly unknown[] = Object.values(PAYMENT_METHODS);

const isPaymentMethodWithCoupon = (method: unknown): method is PaymentMethodKey => keys.includes(method);

/** The method that the cart's coupon asks for. */
export const couponMethodSelector = ({ cart }: RootState) => {
  const promo = cart.prices.appliedPromos?.find(({ appliedCoupon }) => appliedCoupon);
  const method = promo?.appliedCoupon?.paymentMethod;
  return isPaymentMethodWithCoupon(method) ? method : null;
};

/** What the chosen store takes for the cart. */
export const availableStorePaymentMethodSelector = createSelector(
  methodsOfStore,
  typeOf,
  isLoggedUserSelector,
  couponMethodSelector,
  peyaCashLimitCondition,
  hasNoTerminal,
  (accepted = [], type, isLoggedUser, bound, isTooMuchCash, noTerminal): readonly PaymentMethod[] => {
    const isOffered = ({ key, isOnline }: PaymentMethod) => {
      if (key === CASH && (isZiduruvar(type) || isTooMuchCash)) return false;
      if (key === CREDIT && (isTooMuchCash || noTerminal)) return false;
      if (SAVE_CARD_PAYMENT_METHODS.includes(key) && (key !== POWERTRANZ || isLoggedUser)) return false;
      if (key === APPLEPAY && !isIos) return false;
      // At a public place nobody takes money, unless a coupon was given for it.
      return !isHotspot(type) || isOnline || key === bound;
    };
    return withVouchers(accepted)
      .map(key => paymentMethodData(key, { isPickUp: isPickUp(type), isLoggedUser }))
      .filter(method => method !== undefined)
      .filter(isOffered)
      .map(method => ({ ...method, isDisabled: bound !== null && bound !== method.key }));
  },
);

/** Whether the customer is choosing how to pay. */
export const isPaymentMethodsSelector = ({ nav }: RootState) =>
  getCurrentRouteName(nav) === routes.ModalPaymentMethods;

/** Leads to a card that isn't saved yet. */
export const newCard = (): PaymentMethod => ({
  key: CARD_TYPE,
  name: strings.ADD_CARD(),
  icon: 'addCard',
  isOnline: true,
  addsCard: true,
});

/** The customer's saved cards, where the store takes them. */
export const availableCardsSelector = createSelector(
  ({ auth }: RootState) => auth.cards,
  methodsOfStore,
  couponMethodSelector,
  (cards, accepted = [], bound): readonly PaymentMethod[] =>
    accepted.includes(CARD_TYPE)
      ? cards
          .map(paymentMethodDataForCards)
          .map(card => ({ ...card, isDisabled: bound !== null && !card.key.includes(bound) }))
      : [],
);

/** Whether a new card can be had here: in some countries only registered customers save cards, by paying. */
const isAddCardAvailableSelector = (state: RootState) => {
  const accepted = methodsOfStore(state) ?? [];
  return accepted.includes(CARD_TYPE) && (!SAVES_CARDS_BY_PAYING || isLoggedUserSelector(state));
};

/** The same, with a way to a new one. */
export const cardsToChooseSelector = createSelector(
  availableCardsSelector,
  isAddCardAvailableSelector,
  couponMethodSelector,
  (cards, canAdd, bound): readonly PaymentMethod[] =>
    canAdd ? [...cards, { ...newCard(), isDisabled: bound !== null && !CARD_TYPE.includes(bound) }] : cards,
);

export const hasGiftCardsInCart = ({ cart }: RootState) => cart.prices.items.some(isGiftCardLine);

/** Whether an order for later, or what is in the cart, rules the method out. */
export const isMethodDisabled = (state: RootState, method: PaymentMethod) => {
  if (hasGiftCardsInCart(state)) return !method.isOnline;
  return Boolean(method.isDisabled) || (!method.isOnline && state.delivery.requestedTime !== null);
};

/** The method that the customer has chosen; null while it is none, or one that this order can't be paid with. */
export const paymentMethodSelector = (state: RootState): PaymentMethod | null => {
  const methods = [...availableStorePaymentMethodSelector(state), ...availableCardsSelector(state)];
  const chosen = methods.find(({ key }) => key === state.payment.paymentMethod);
  return chosen && !isMethodDisabled(state, chosen) ? chosen : null;
};
