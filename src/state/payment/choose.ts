import { CARD_TYPE, type PaymentMethodKey } from '@constants/payments';
import type { Store } from '@services/models/store';
import { paymentService } from '@services/payment';
import { withVouchers } from '@services/payments/methods';
import { onlyNumbers } from '@utils/texts';
import type { Thunk } from '../core/actions';
import { paymentActions } from './actions';
import { couponMethodSelector } from './selectors';
import { paymentSlice } from './slice';

const { SET_PAYMENT_METHOD } = paymentSlice.actions;

/** The method, if the store takes it or if it is one of the customer's saved cards. */
export const choosePaymentMethod = (
  cards: readonly { id: number }[],
  methods: readonly PaymentMethodKey[],
  current: string | null,
): string | null => {
  if (!current) return null;
  const isTaken = withVouchers(methods).some(method => method === current);
  const cardId = current.includes(CARD_TYPE) ? onlyNumbers(current) : '';
  const isOwnCard = cardId !== '' && cards.some(({ id }) => id === Number(cardId));
  return isTaken || isOwnCard ? current : null;
};

/** After another store was chosen: a method that it doesn't take is forgotten. */
export const keepPaymentMethod =
  ({ paymentMethods }: Store): Thunk =>
  (dispatch, getState) => {
    const { auth, payment } = getState();
    const kept = choosePaymentMethod(auth.cards, paymentMethods, payment.paymentMethod);
    if (kept !== payment.paymentMethod) dispatch(paymentActions.updatePaymentMethod(kept));
  };

/** At the start: the method that was chosen last, if it can still be had. */
export const restorePaymentMethod = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const stored = await paymentService.getPaymentMethod();
  const { auth, delivery, payment } = getState();
  if (payment.paymentMethod || !delivery.selectedStore) return;
  dispatch(
    SET_PAYMENT_METHOD(choosePaymentMethod(auth.cards, delivery.selectedStore.paymentMethods, stored)),
  );
};

/** A coupon may ask to be paid for in a certain way, which is then chosen where the store offers it. */
export const choosePaymentMethodOfCoupon = (): Thunk => (dispatch, getState) => {
  const { auth, delivery, payment } = getState();
  const wanted = couponMethodSelector(getState());
  if (!wanted || payment.paymentMethod?.includes(wanted)) return;
  dispatch(
    paymentActions.updatePaymentMethod(
      choosePaymentMethod(auth.cards, delivery.selectedStore?.paymentMethods ?? [], wanted),
    ),
  );
};
