import { outcomeOfOrder } from '@services/orders/outcome';
import { type OrderUnderWay, ordersUnderWay } from '@services/orders/underWay';
import { retry } from '@utils/retry';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { settlePayment, tellOrder } from '../payment/endPayment';
import { paymentSlice } from '../payment/slice';
import { endWalletPayments } from '../payment/wallet';
import { getOrdersUnderWay, lookAt } from './formerOrders';

/** How long is looked for an order behind the customer's back, in milliseconds. */
const PATIENCE = 100_000;

const follow =
  (kept: OrderUnderWay, patience: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const look = async () => {
      const { sent, sighting, order } = await lookAt(kept);
      const outcome = sighting === 'none' ? 'refused' : order && outcomeOfOrder(order);
      return { order, outcome, isOver: sighting !== 'unknown' && !(outcome === 'open' && sent.money) };
    };
    const { order, outcome } = await retry(look, { isEnough: ({ isOver }) => isOver, patience });
    // An order that is just being confirmed looks for itself before it is sent.
    if (getState().cart.isConfirmed) return;
    if (order && outcome === 'done') await dispatch(tellOrder(order));
    else if (outcome === 'refused') await ordersUnderWay.forget(kept);
  };

/** Looks what has become of the orders that were sent, while the customer may go on. */
export const followOrders =
  (patience = PATIENCE): Thunk<Promise<unknown>> =>
  async (dispatch, getState) =>
    Promise.all((await getOrdersUnderWay(getState())).map(sent => dispatch(follow(sent, patience))));

/** Goes on with a payment whose card was being charged when the app was closed. */
const resumeCharge =
  (orderId: number, { method = '', name = '' }: OrderUnderWay): Thunk<Promise<void>> =>
  dispatch => {
    dispatch(paymentSlice.actions.ADD_PROCESSING_ID(orderId));
    dispatch(cartActions.orderLoading());
    return dispatch(settlePayment({ orderId, method, name }));
  };

/** Goes on with what was under way when the app was closed. */
export const resumeOrders = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const sent = await getOrdersUnderWay(getState());
  if (sent.length === 0) return;
  await dispatch(cartActions.getStoredCart());
  const charged = sent.find(({ id, money }) => id !== undefined && money === 'expected');
  await Promise.all([
    charged?.id !== undefined && dispatch(resumeCharge(charged.id, charged)),
    dispatch(endWalletPayments()),
    dispatch(followOrders()),
  ]);
};
