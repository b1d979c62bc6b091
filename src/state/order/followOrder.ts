import { orderService } from '@services/orders';
import { isPaidAtTheDoor, outcomeOfOrder, watchOrder } from '@services/orders/outcome';
import { type OrderUnderWay, orderUnderWay, signatureOf } from '@services/orders/underWay';
import type { OrderRecord } from '@wire/orders';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { onSuccesfullPayment, settlePayment, tellEnd } from '../payment/endPayment';
import { paymentSlice } from '../payment/slice';
import type { RootState } from '../rootState';

/** How long is looked for an order behind the customer's back, in milliseconds. */
const PATIENCE = 100_000;

/** The order whose end this customer hasn't been told yet. */
export const getOrderUnderWay = async ({ auth }: RootState): Promise<OrderUnderWay | null> => {
  const sent = await orderUnderWay.get();
  return sent && sent.userId === auth.currentUser?.id ? sent : null;
};

/** An order has come about of which the customer didn't know. */
export const tellOrder =
  (sent: OrderUnderWay, order: OrderRecord): Thunk =>
  (dispatch, getState) => {
    orderUnderWay.name(order.id);
    const isOwnCart = signatureOf(getState().cart.prices.items) === sent.lines;
    dispatch(tellEnd(order.id, onSuccesfullPayment({ isOnline: !isPaidAtTheDoor(order), isOwnCart })));
  };

/** Looks what has become of the last order, while the customer may go on. */
export const followOrder =
  (patience = PATIENCE): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const sent = await getOrderUnderWay(getState());
    const order = sent && (await watchOrder({ read: () => orderService.findOrder(sent), patience }));
    // An order that is just being confirmed looks for itself before it is sent.
    if (!order || getState().cart.isConfirmed) return;
    if (outcomeOfOrder(order) === 'done') dispatch(tellOrder(sent, order));
    else orderUnderWay.forget(sent.id);
  };

/** Goes on with an order that was under way when the app was closed. */
export const resumeOrder = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const sent = await getOrderUnderWay(getState());
  if (!sent) return;
  await dispatch(cartActions.getStoredCart());
  const { id, method, name = '', isPaying } = sent;
  if (id === undefined || !method || !isPaying) {
    await dispatch(followOrder());
    return;
  }
  dispatch(paymentSlice.actions.ADD_PROCESSING_ID(id));
  dispatch(cartActions.orderLoading());
  await dispatch(settlePayment({ orderId: id, method, name }));
};
