import { PAYMENT_STATUS } from '@constants/orders';
import { background } from '@platform/background';
import { orderService } from '@services/orders';
import { outcomeOfOrder } from '@services/orders/outcome';
import { sentOrders } from '@services/orders/sentOrders';
import { gateways } from '@services/payments/gateways';
import { onlineConfirm } from '@services/payments/steps';
import type { Thunk } from '../core/actions';
import { back } from '../nav/actions';
import { isOpen, resetToTab } from '../nav/resets';
import { type OnlinePayment, paymentSlice } from '../payment/slice';
import { refreshOrders, settlePayment, whileProcessing } from './endOrder';
import { followOrders } from './followOrder';

const { SET_ONLINE_PAYMENT } = paymentSlice.actions;

/**
 * Handles a gateway's page that is no longer drawn. A customer who has closed it early may be charged at this very
 * moment. If its screen is still open, the system is only drawing the app anew.
 */
export const leaveOnlinePage =
  (orderId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The store learns of a gesture just after the page has gone.
    await null;
    if (isOpen(getState(), 'OnlinePayment') || getState().payment.onlinePayment?.orderId !== orderId) return;
    dispatch(SET_ONLINE_PAYMENT(null));
    dispatch(refreshOrders());
    await dispatch(followOrders());
  };

/**
 * Handles a payment that the gateway's page reports as done. Some gateways return a token with which to ask for its
 * result.
 */
const confirmOnlinePayment =
  (payment: OnlinePayment, token?: string): Thunk<Promise<void>> =>
  async dispatch => {
    const { orderId, method } = payment;
    dispatch(resetToTab('ActiveOrders'));
    await sentOrders.learnOfTry(orderId, method, 'claimed');
    const readStatus = async () => (token === undefined ? undefined : onlineConfirm(token));
    const status = await dispatch(whileProcessing(orderId, readStatus));
    await dispatch(settlePayment(payment, { status }));
  };

/** Handles a payment that the customer has given up on the gateway's page. */
const giveUpPayment =
  ({ orderId, method }: OnlinePayment): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(back());
    await sentOrders.learnOfTry(orderId, method, 'over');
    dispatch(refreshOrders());
  };

/** Handles the address to which the gateway's page returned. */
export const endOnlinePage =
  (address: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const payment = getState().payment.onlinePayment;
    const page = payment && gateways[payment.method]?.readReturn(address);
    if (!payment || !page) return;
    dispatch(SET_ONLINE_PAYMENT(null));
    if (page.end === 'job') return dispatch(confirmOnlinePayment(payment, page.token));
    if (page.end === 'order') return dispatch(confirmOnlinePayment(payment));
    if (page.end === 'cancelled') return dispatch(giveUpPayment(payment));
    dispatch(back());
    await dispatch(settlePayment(payment, { hasFailed: true }));
  };

/**
 * Ends a payment once the order's record has its result. In browsers the gateway's page can't report it. Before this page
 * is opened, the customer may still pay on an earlier one, and a refusal belongs to that.
 */
export const findOnlineEnd =
  (orderId: number, isOpened = true): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const answer = await orderService.getOrder(orderId);
    const payment = getState().payment.onlinePayment;
    if (!answer.ok || payment?.orderId !== orderId) return;
    const outcome = outcomeOfOrder(answer.data);
    const hasFailed = outcome === 'refused';
    // After a refusal, the bank's page may offer to try again. The customer has done with it on returning to the app.
    if (outcome === 'open' || (hasFailed && (!isOpened || background.isHidden()))) return;
    dispatch(SET_ONLINE_PAYMENT(null));
    const isGivenUp = hasFailed && answer.data.payment_status === PAYMENT_STATUS.CANCELLED;
    if (isGivenUp) return dispatch(giveUpPayment(payment));
    dispatch(resetToTab('ActiveOrders'));
    await dispatch(settlePayment(payment, { hasFailed }));
  };
