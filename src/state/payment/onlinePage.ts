import { ordersUnderWay } from '@services/orders/underWay';
import { gateways } from '@services/payments/gateways';
import { onlineConfirm } from '@services/payments/steps';
import { noLaterThan } from '@utils/noLaterThan';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { back } from '../nav/actions';
import { followOrders } from '../order/followOrder';
import { closePayment, refreshOrders, settlePayment, showValidation } from './endPayment';
import { type OnlinePayment, paymentSlice } from './slice';

/** For how many milliseconds the cart waits for what the order says. */
const FIRST_LOOK = 5000;

/**
 * The customer has left the gateway's page before its end. The bank may be taking the money at this very moment, so the
 * order is looked at first, and then for a while.
 */
export const leaveOnlinePage =
  (orderId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().payment.onlinePayment?.orderId !== orderId) return;
    dispatch(paymentSlice.actions.SET_ONLINE_PAYMENT(null));
    dispatch(cartActions.orderLoading());
    await noLaterThan(FIRST_LOOK, dispatch(followOrders(0)), undefined);
    if (getState().payment.toldIds.includes(orderId)) return;
    dispatch(closePayment({ orderId }));
    dispatch(refreshOrders());
    await dispatch(followOrders());
  };

/** The page has come back without the money, by the customer's will or because something went wrong there. */
const cancelOnlinePayment =
  (payment: OnlinePayment, hasFailed: boolean): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(back());
    if (!hasFailed) {
      await dispatch(leaveOnlinePage(payment.orderId));
      return;
    }
    dispatch(paymentSlice.actions.SET_ONLINE_PAYMENT(null));
    dispatch(cartActions.orderLoading());
    await dispatch(settlePayment(payment, { hasFailed: true }));
  };

/** The customer has paid on the page, which may have given a token to ask with. */
const confirmOnlinePayment =
  (payment: OnlinePayment, token?: string): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(paymentSlice.actions.SET_ONLINE_PAYMENT(null));
    dispatch(showValidation());
    await ordersUnderWay.update({ id: payment.orderId }, { money: 'expected' });
    const status = token === undefined ? undefined : await onlineConfirm(token);
    await dispatch(settlePayment(payment, { status }));
  };

/** The gateway's page has ended, at this address. */
export const endOnlinePage =
  (address: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const payment = getState().payment.onlinePayment;
    const page = payment && gateways[payment.method]?.readReturn(address);
    if (!payment || !page) return;
    if (page.end === 'job') await dispatch(confirmOnlinePayment(payment, page.token));
    else if (page.end === 'order') await dispatch(confirmOnlinePayment(payment));
    else await dispatch(cancelOnlinePayment(payment, page.end === 'failed'));
  };
