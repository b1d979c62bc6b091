import { links } from '@platform/links';
import type { Failure } from '@services/http/response';
import { gateways, type PaymentStep } from '@services/payments/gateways';
import { walletService } from '@services/payments/wallet';
import { onlyNumbers, removeNumbers } from '@utils/texts';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { navigate } from '../nav/actions';
import { resetToTab } from '../nav/resets';
import type { RootState } from '../rootState';
import { cardSecrets } from './cardSecrets';
import {
  onOnlinePaymentError,
  onSuccesfullPayment,
  type PaidOrder,
  refreshOrders,
  settlePayment,
} from './endPayment';
import { paymentSlice } from './slice';

const { ADD_PROCESSING_ID, REMOVE_PROCESSING_ID, SET_ONLINE_PAYMENT } = paymentSlice.actions;

/** Coupons, gift cards and points have paid it all. */
export const isFree = ({ cart }: RootState) => cart.prices.total === 0;

/** Lets the customer pay in the wallet's app, which comes back with a link. */
const openWallet =
  (payment: PaidOrder, url: string): Thunk<Promise<void>> =>
  async dispatch => {
    await walletService.setOrderId(payment.orderId);
    dispatch(REMOVE_PROCESSING_ID(payment.orderId));
    dispatch(resetToTab('ActiveOrders'));
    dispatch(refreshOrders());
    try {
      await links.open(url);
    } catch {
      dispatch(onOnlinePaymentError(payment));
    }
  };

const follow =
  (payment: PaidOrder, step: PaymentStep): Thunk<unknown> =>
  dispatch => {
    if (step.next === 'settled') return dispatch(settlePayment(payment, step.status));
    if (step.next === 'order') return dispatch(settlePayment(payment));
    dispatch(dialogActions.closeDialog());
    dispatch(cartActions.orderLoaded());
    if (step.next === 'wallet') return dispatch(openWallet(payment, step.url));
    dispatch(SET_ONLINE_PAYMENT({ ...payment, source: step.source }));
    dispatch(navigate({ routeName: 'OnlinePayment', params: { orderId: payment.orderId } }));
    return dispatch(refreshOrders());
  };

/** An answer that isn't what was asked for is no start. */
const unreadable = (): Failure => ({ ok: false, problem: 'UNREADABLE_ANSWER' });

/** Pays an order that has just been placed, by the chosen method. */
export const startPayment =
  (orderId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState();
    const key = state.payment.paymentMethod ?? '';
    const method = removeNumbers(key);
    const gateway = isFree(state) ? undefined : gateways[method];
    const { cardNumber, creditCardCode } = cardSecrets.take();
    if (!gateway) {
      dispatch(onSuccesfullPayment({ isOnline: false }));
      return;
    }
    const payment = { orderId, method };
    dispatch(ADD_PROCESSING_ID(orderId));
    const answer = await gateway
      .start({
        ...payment,
        cardId: onlyNumbers(key),
        cardNumber,
        cvc: creditCardCode,
        savesCard: state.payment.tokenizeCard,
      })
      .catch(unreadable);
    if (answer.ok) await dispatch(follow(payment, answer.data));
    else dispatch(onOnlinePaymentError(payment));
  };
