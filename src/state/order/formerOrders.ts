import { signatureOf } from '@services/cart/request';
import { orderService } from '@services/orders';
import {
  bySteps,
  isOver,
  type NextStep,
  nextStep,
  type Sighting,
  type Wish,
} from '@services/orders/nextStep';
import { type SentOrder, sentOrders } from '@services/orders/sentOrders';
import { retry } from '@utils/retry';
import type { OrderRecord } from '@wire/orders';
import type { Thunk } from '../core/actions';
import type { RootState } from '../rootState';

/** What this customer has ordered of late, newest first. Guests of a device are one person, who may then sign in. */
export const getSentOrders = async ({ auth }: RootState): Promise<SentOrder[]> =>
  (await sentOrders.get()).filter(({ isGuest, userId }) => isGuest || userId === auth.currentUser?.id);

/** Looks once what has become of an order, and keeps what that tells. */
export const lookAt =
  (kept: SentOrder): Thunk<Promise<{ sent: SentOrder; seen: Sighting }>> =>
  async (_, getState) => {
    const orders = await sentOrders.get();
    // Another window of the browser may have got further with it.
    const sent = orders.find(({ sentAt }) => sentAt === kept.sentAt) ?? kept;
    const otherIds = orders.filter(order => order !== sent).map(({ id }) => id);
    const seen = await orderService.find(sent, { userId: getState().auth.currentUser?.id, otherIds });
    if (isOver(sent, seen)) await sentOrders.forget(sent);
    else if (typeof seen === 'object' && sent.id === undefined) await sentOrders.learn(sent, { id: seen.id });
    return { sent, seen };
  };

/** What an order that was sent before does to the one that is confirmed now. */
export interface FormerOrder {
  step: NextStep;
  sent: SentOrder;
  record?: OrderRecord;
}

/** An order that has been told concerns the next one only if that was told after the press, and of the same dishes. */
const concerns = ({ sentAt, isTold, prices }: SentOrder, wish: Wish, toldBefore: readonly number[]) =>
  !isTold || (!toldBefore.includes(sentAt) && signatureOf(prices.items) === signatureOf(wish.prices.items));

/** Looks at all that was sent before, and gives the order that decides about this one, if any does. */
export const findFormerOrder =
  (wish: Wish, toldBefore: readonly number[], patience = 0): Thunk<Promise<FormerOrder | undefined>> =>
  (dispatch, getState) => {
    const look = async () => {
      const sentByCustomer = await getSentOrders(getState());
      const orders = sentByCustomer.filter(order => concerns(order, wish, toldBefore));
      const found = await Promise.all(
        orders.map(async (kept): Promise<FormerOrder> => {
          const { sent, seen } = await dispatch(lookAt(kept));
          const step = nextStep(sent, seen, wish);
          return { step, sent, record: typeof seen === 'object' ? seen : undefined };
        }),
      );
      return found
        .filter(({ step }) => step !== 'pass')
        .sort((one, other) => bySteps(one.step, other.step))[0];
    };
    return retry(look, { isEnough: former => former?.step !== 'wait', patience });
  };
