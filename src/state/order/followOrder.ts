import { waits } from '@constants/orders';
import { isOver, pendingTries } from '@services/orders/nextStep';
import { isNews, outcomeOfOrder } from '@services/orders/outcome';
import type { SentOrder } from '@services/orders/sentOrders';
import { retry } from '@utils/retry';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { tellCanceled } from './activeOrders';
import { isOrdering, settlePayment, tellOrder } from './endOrder';
import { checkSentOrder, getSentOrders } from './formerOrders';
import { endWalletPayments } from './wallet';

/** Watches an earlier order for a while, and tells the customer if it succeeds or is cancelled. */
const follow =
  (kept: SentOrder, patience: number, isReplaced = () => false): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const look = async () => {
      if (isReplaced()) return { isEnough: true };
      // An order that is being sent isn't found yet, and would be forgotten.
      if (isOrdering(getState())) return { isEnough: false };
      const { sent, seen } = await dispatch(checkSentOrder(kept));
      const order = typeof seen === 'object' ? seen : undefined;
      const news = order && isNews(outcomeOfOrder(order)) ? order : undefined;
      const mayStillCome = seen !== 'hidden' && (order === undefined || pendingTries(sent).length > 0);
      const isEnough = !isOrdering(getState()) && (news || isOver(sent, seen) || !mayStillCome);
      return { news, isEnough };
    };
    const { news, isEnough } = await retry(look, {
      isEnough: found => Boolean(found.isEnough),
      patience,
    });
    if (news && isEnough) await dispatch(tellOrder(news));
  };

const getUntoldOrders = (): Thunk<Promise<SentOrder[]>> => async (_, getState) =>
  (await getSentOrders(getState())).filter(({ isTold }) => !isTold);

/** The latest watch over all orders. Customers can return to the app every few seconds, and each time starts one. */
let watch: object | undefined;

/** Watches the orders that were sent, while the customer continues to use the app. */
export const followOrders =
  (patience: number = waits.follow): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // During the start, a guest's own order would count as somebody else's, and be forgotten.
    if (!getState().auth.currentUser) return;
    const own = {};
    if (patience > 0) watch = own;
    const isReplaced = () => patience > 0 && watch !== own;
    const orders = await dispatch(getUntoldOrders());
    await Promise.all(orders.map(sent => dispatch(follow(sent, patience, isReplaced))));
  };

/**
 * Continues with an order that was interrupted. The customer learns the payment's result if a payment was in progress.
 */
const resume =
  (sent: SentOrder): Thunk<Promise<void>> =>
  dispatch => {
    const paying = sent.tries.find(({ stage }) => stage === 'charged' || stage === 'claimed');
    return paying && sent.id !== undefined
      ? dispatch(settlePayment({ orderId: sent.id, ...paying }))
      : dispatch(follow(sent, waits.follow));
  };

/** Continues with the orders that were interrupted because the app was closed or the session had ended. */
export const resumeOrders = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const told = (await getSentOrders(getState())).filter(({ isTold }) => isTold);
  // The store may have cancelled them while the app was closed.
  dispatch(tellCanceled(told.flatMap(({ id }) => (id === undefined ? [] : { id }))));
  const orders = await dispatch(getUntoldOrders());
  if (orders.length === 0) return;
  await dispatch(cartActions.getStoredCart());
  await Promise.all([dispatch(endWalletPayments()), ...orders.map(sent => dispatch(resume(sent)))]);
};
