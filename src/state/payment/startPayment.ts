import { links } from '@platform/links';
import { type OrderUnderWay, ordersUnderWay } from '@services/orders/underWay';
import { gateways } from '@services/payments/gateways';
import { plainNameOf } from '@services/payments/methods';
import type { PageSource, PaymentStep } from '@services/payments/steps';
import { walletService } from '@services/payments/wallet';
import { onlyNumbers, removeNumbers } from '@utils/texts';
import type { OrderRecord } from '@wire/orders';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { navigate } from '../nav/actions';
import { resetToTab } from '../nav/resets';
import type { RootState } from '../rootState';
import { cardSecrets } from './cardSecrets';
import { onUnbegunPayment, refreshOrders, settlePayment, showValidation, tellOrder } from './endPayment';
import { paymentMethodSelector } from './selectors';
import { type OrderPayment, paymentSlice } from './slice';

const { ADD_PROCESSING_ID, REMOVE_PROCESSING_ID, SET_ONLINE_PAYMENT } = paymentSlice.actions;

/** What an order is paid with, as it was chosen when the order was sent. */
export interface ChosenPayment {
  /** A method, or the keeper of saved cards and a card's id. */
  key: string;
  name: string;
  /** Coupons, gift cards and points have paid it all. */
  isFree: boolean;
}

export const chosenPayment = (state: RootState): ChosenPayment => {
  const method = paymentMethodSelector(state);
  return {
    key: method?.key ?? '',
    name: method ? plainNameOf(method) : '',
    isFree: state.cart.prices.total === 0,
  };
};

/** What may still come once the payment has been started. */
const moneyAfter = (step: PaymentStep): OrderUnderWay['money'] => {
  if (step.next === 'page' || step.next === 'wallet') return 'possible';
  return step.next === 'outcome' && !step.isOver ? 'expected' : undefined;
};

/** Lets the customer pay in the wallet's app, which comes back with a link. */
const openWallet =
  (payment: OrderPayment, url: string): Thunk<Promise<void>> =>
  async dispatch => {
    await walletService.remember(payment.orderId);
    dispatch(REMOVE_PROCESSING_ID(payment.orderId));
    dispatch(resetToTab('ActiveOrders'));
    dispatch(refreshOrders());
    try {
      await links.open(url);
    } catch {
      await walletService.forget(payment.orderId);
      await ordersUnderWay.update({ id: payment.orderId }, { money: undefined });
      dispatch(onUnbegunPayment(payment));
    }
  };

/** Lets the customer pay on the gateway's page. */
const goToOnlinePayment =
  (payment: OrderPayment, source: PageSource): Thunk =>
  dispatch => {
    dispatch(SET_ONLINE_PAYMENT({ ...payment, source }));
    dispatch(navigate({ routeName: 'OnlinePayment', params: { orderId: payment.orderId } }));
    dispatch(refreshOrders());
  };

const follow =
  (payment: OrderPayment, step: PaymentStep): Thunk<unknown> =>
  dispatch => {
    if (step.next === 'nothing') return dispatch(onUnbegunPayment(payment));
    if (step.next === 'outcome') {
      if (step.status === undefined && !step.isOver) {
        dispatch(dialogActions.closeDialog());
        dispatch(showValidation());
      }
      return dispatch(settlePayment(payment, step));
    }
    dispatch(dialogActions.closeDialog());
    dispatch(cartActions.orderLoaded());
    return dispatch(
      step.next === 'wallet' ? openWallet(payment, step.url) : goToOnlinePayment(payment, step.source),
    );
  };

/** Pays an order that the backend has. */
export const startPayment =
  (order: OrderRecord, { key, name, isFree }: ChosenPayment): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const orderId = order.id;
    const method = removeNumbers(key);
    const gateway = isFree ? undefined : gateways[method];
    const { cardNumber, creditCardCode } = cardSecrets.take();
    if (!gateway) return dispatch(tellOrder(order));
    const payment = { orderId, method, name };
    const cardId = onlyNumbers(key);
    dispatch(ADD_PROCESSING_ID(orderId));
    // From here on a saved card may have been charged, whatever becomes of the answer.
    await ordersUnderWay.update({ id: orderId }, { method, name, money: cardId ? 'expected' : undefined });
    const step = await gateway
      .start({
        orderId,
        method,
        cardId,
        cardNumber,
        cvc: creditCardCode,
        savesCard: getState().payment.tokenizeCard,
      })
      .catch((): PaymentStep => ({ next: 'outcome' }));
    await ordersUnderWay.update({ id: orderId }, { money: moneyAfter(step) });
    await dispatch(follow(payment, step));
  };
