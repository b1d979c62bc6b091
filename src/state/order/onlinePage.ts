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
    dispatch(back());
    if (page.end === 'failed') return dispatch(settlePayment(payment, { hasFailed: true }));
    await sentOrders.learnOfTry(payment.orderId, payment.method, 'over');
    dispatch(refreshOrders());
  };
