import { polling } from '@services/http/polling';
import { outcomeOf, readOrdersJob } from '@services/orders';
import { gateways } from '@services/payments/gateways';
import type * as wire from '@wire/payments';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { back } from '../nav/actions';
import { resetToTab } from '../nav/resets';
import { closePayment, onOnlinePaymentError, refreshOrders, settlePayment } from './endPayment';

/** How the payment has ended whose token a gateway has given. */
const statusOf = async (token: string) => {
  const job = await polling.singlePoll({ job: { token }, readStatus: readOrdersJob<wire.PaymentResult> });
  const answer = outcomeOf(job);
  return answer.ok ? answer.data?.status : undefined;
};

/** The gateway's page has ended, at this address. */
export const endOnlinePage =
  (address: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const payment = getState().payment.onlinePayment;
    const page = payment && gateways[payment.method]?.readReturn(address);
    if (!payment || !page) return;
    if (page.end === 'cancelled' || page.end === 'failed') {
      dispatch(back());
      dispatch(page.end === 'failed' ? onOnlinePaymentError(payment) : closePayment(payment));
      return;
    }
    // Until it is known whether the order has been paid, the cart can't be ordered again.
    dispatch(cartActions.orderLoading());
    dispatch(resetToTab('ActiveOrders'));
    const status = page.end === 'job' ? await statusOf(page.token) : undefined;
    await dispatch(settlePayment(payment, status));
  };

/** The customer has left the gateway's page before its end. */
export const leaveOnlinePage =
  (orderId: number): Thunk =>
  (dispatch, getState) => {
    const { payment, cart } = getState();
    if (payment.onlinePayment?.orderId !== orderId || cart.loadingOrder) return;
    dispatch(closePayment({ orderId }));
    dispatch(refreshOrders());
  };
