import { sentOrders } from '@services/orders/sentOrders';
import { gateways } from '@services/payments/gateways';
import { onlineConfirm } from '@services/payments/steps';
import type { Thunk } from '../core/actions';
import { back } from '../nav/actions';
import { resetToTab } from '../nav/resets';
import { refreshOrders, settlePayment, whileProcessing } from '../order/endOrder';
import { followOrders } from '../order/followOrder';
import { type OnlinePayment, paymentSlice } from './slice';

const { SET_ONLINE_PAYMENT } = paymentSlice.actions;

/** The customer has left the gateway's page before its end. The bank may be taking the money at this very moment. */
export const leaveOnlinePage =
  (orderId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().payment.onlinePayment?.orderId !== orderId) return;
    dispatch(SET_ONLINE_PAYMENT(null));
    dispatch(refreshOrders());
    await dispatch(followOrders());
  };

/** The customer has paid on the page, which may have given a token to ask with. */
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

/** The gateway's page has ended, at this address. */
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
