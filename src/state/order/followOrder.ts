import { waits } from '@constants/orders';
import { aliveTries, isOver } from '@services/orders/nextStep';
import { outcomeOfOrder } from '@services/orders/outcome';
import type { SentOrder } from '@services/orders/sentOrders';
import { retry } from '@utils/retry';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { endWalletPayments } from '../payment/wallet';
import { settlePayment, tellOrder } from './endOrder';
import { getSentOrders, lookAt } from './formerOrders';

/** Looks for a while what becomes of an order, and tells only that it is on its way. */
const follow =
  (kept: SentOrder, patience: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const look = async () => {
      const { sent, seen } = await dispatch(lookAt(kept));
      const order = typeof seen === 'object' ? seen : undefined;
      const isDone = order !== undefined && outcomeOfOrder(order) === 'done';
      const mayStillCome = seen !== 'hidden' && (order === undefined || aliveTries(sent).length > 0);
      // Confirming the next order looks at this one, too, and tells of it.
      const isEnough = !getState().cart.loadingOrder && (isDone || isOver(sent, seen) || !mayStillCome);
      return { order: isDone ? order : undefined, isEnough };
    };
    const { order, isEnough } = await retry(look, {
      isEnough: found => found.isEnough,
      patience,
    });
    if (order && isEnough) await dispatch(tellOrder(order));
  };

const getUntoldOrders = (): Thunk<Promise<SentOrder[]>> => async (_, getState) =>
  (await getSentOrders(getState())).filter(({ isTold }) => !isTold);

/** Looks what becomes of the orders that were sent, while the customer may go on. */
export const followOrders =
  (patience: number = waits.follow): Thunk<Promise<unknown>> =>
  async dispatch =>
    Promise.all((await dispatch(getUntoldOrders())).map(sent => dispatch(follow(sent, patience))));

/** Goes on with an order that was under way. How a payment ends is told if its money was on the way. */
const resume =
  (sent: SentOrder): Thunk<Promise<void>> =>
  dispatch => {
    const paying = sent.tries.find(({ stage }) => stage === 'charged' || stage === 'claimed');
    return paying && sent.id !== undefined
      ? dispatch(settlePayment({ orderId: sent.id, ...paying }))
      : dispatch(follow(sent, waits.follow));
  };

/** Goes on with what was under way when the app was closed, or the session had ended. */
export const resumeOrders = (): Thunk<Promise<void>> => async dispatch => {
  const orders = await dispatch(getUntoldOrders());
  if (orders.length === 0) return;
  await dispatch(cartActions.getStoredCart());
  await Promise.all([dispatch(endWalletPayments()), ...orders.map(sent => dispatch(resume(sent)))]);
};
