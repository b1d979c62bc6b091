import { isIos, isPhoneApp } from '@constants/device';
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
import { isOpen } from '../nav/resets';
import { getCurrentRouteName } from '../nav/selectors';
import type { RootState } from '../rootState';

const { CASH, CREDIT, POWERTRANZ, APPLEPAY, FPAY } = PAYMENT_METHODS;

const typeOf = ({ delivery }: RootState) => delivery.deliveryType;
const methodsOfStore = ({ delivery }: RootState) => delivery.selectedStore?.paymentMethods;

/** Tells whether a delivery partner brings the current order, and which one. */
const courierOf = ({ delivery }: RootState) =>
  getExternalDelivery(delivery.deliveryType, delivery.selectedStore);

/** Whether the total exceeds the cash that couriers of PeYa, a delivery partner, may carry. */
export const peyaCashLimitCondition = (state: RootState) => {
  const { isLastMille, isPedidosYa } = courierOf(state);
  return (
    isLastMille &&
    isPedidosYa &&
    MAX_DELIVERY_CASH_PEYA > 0 &&
    state.cart.prices.total > MAX_DELIVERY_CASH_PEYA
  );
};

/** Whether the courier has no terminal for cards, as those of some partners. */
const hasNoTerminal = (state: RootState) => {
  const { isLastMille, isDeeliver, isPedidosYa, isTwoGo } = courierOf(state);
  return isLastMille && (isDeeliver || isPedidosYa || isTwoGo);
};

const keys: readonly unknown[] = Object.values(PAYMENT_METHODS);

const isPaymentMethodWithCoupon = (method: unknown): method is PaymentMethodKey => keys.includes(method);

/** The payment method that the cart's coupon requires. */
export const couponMethodSelector = ({ cart }: RootState) => {
  const promo = cart.prices.appliedPromos?.find(({ appliedCoupon }) => appliedCoupon);
  const method = promo?.appliedCoupon?.paymentMethod;
  return isPaymentMethodWithCoupon(method) ? method : null;
};

/** The payment methods that the chosen store accepts for the current cart. */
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
      // The wallet's app returns by a link, which no browser's tab gets.
      if (key === FPAY && !isPhoneApp()) return false;
      // At a public place only online payment is possible, unless the coupon requires another method.
      return !isHotspot(type) || isOnline || key === bound;
    };
    return withVouchers(accepted)
      .map(key => paymentMethodData(key, { isPickUp: isPickUp(type), isLoggedUser }))
      .filter(method => method !== undefined)
      .filter(isOffered)
      .map(method => ({ ...method, isDisabled: bound !== null && bound !== method.key }));
  },
);

/**
 * Whether the customer is confirming or paying an order, or entering a card. Only the customer may end that: no message
 * or link that is opened meanwhile leads away.
 */
export const isPayingSelector = (state: RootState) => {
  const dialog = state.dialog.dialogs[0]?.dialogType;
  // A bank may take minutes to charge a card. By then the customer has left the checkout.
  const isConfirming = isOpen(state, 'Cart') || dialog === 'creatingOrder';
  return (
    (state.cart.loadingOrder && isConfirming) ||
    isOpen(state, 'OnlinePayment') ||
    isOpen(state, 'CardAddition') ||
    dialog === 'requestCVC' ||
    dialog === 'addCreditCardInfo'
  );
};

/** Whether the screen of payment methods is open. */
export const isPaymentMethodsSelector = ({ nav }: RootState) =>
  getCurrentRouteName(nav) === routes.ModalPaymentMethods;

/** The entry that lets the customer add a new card. */
export const newCard = (): PaymentMethod => ({
  key: CARD_TYPE,
  name: strings.ADD_CARD(),
  icon: 'addCard',
  isOnline: true,
  addsCard: true,
});

/** The customer's saved cards, if the store accepts them. */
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

/** Whether the customer can add a new card. In some countries only registered customers can, by paying with it. */
const isAddCardAvailableSelector = (state: RootState) => {
  const accepted = methodsOfStore(state) ?? [];
  return accepted.includes(CARD_TYPE) && (!SAVES_CARDS_BY_PAYING || isLoggedUserSelector(state));
};

/** The customer's saved cards and, if possible, the entry that adds a new one. */
export const cardsToChooseSelector = createSelector(
  availableCardsSelector,
  isAddCardAvailableSelector,
  couponMethodSelector,
  (cards, canAdd, bound): readonly PaymentMethod[] =>
    canAdd ? [...cards, { ...newCard(), isDisabled: bound !== null && !CARD_TYPE.includes(bound) }] : cards,
);

export const hasGiftCardsInCart = ({ cart }: RootState) => cart.prices.items.some(isGiftCardLine);

/** Whether a method can't be used for the current order, because of its scheduled time or its contents. */
export const isMethodDisabled = (state: RootState, method: PaymentMethod) => {
  if (hasGiftCardsInCart(state)) return !method.isOnline;
  return Boolean(method.isDisabled) || (!method.isOnline && state.delivery.deliveryTime !== null);
};

/** The selected payment method; null if none is selected, or if the current order can't be paid with it. */
export const paymentMethodSelector = (state: RootState): PaymentMethod | null => {
  const methods = [...availableStorePaymentMethodSelector(state), ...availableCardsSelector(state)];
  const chosen = methods.find(({ key }) => key === state.payment.paymentMethod);
  return chosen && !isMethodDisabled(state, chosen) ? chosen : null;
};
