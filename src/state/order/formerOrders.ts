import { orderService } from '@services/orders';
import { concerns, type Meaning, meaningOf, type Wish } from '@services/orders/formerOrder';
import { type OrderUnderWay, ordersUnderWay } from '@services/orders/underWay';
import { retry } from '@utils/retry';
import type { OrderRecord } from '@wire/orders';
import type { Thunk } from '../core/actions';
import type { RootState } from '../rootState';

/** What this customer has ordered of late, newest first. */
const getSentOrders = async ({ auth }: RootState): Promise<OrderUnderWay[]> =>
  (await ordersUnderWay.get()).filter(({ userId }) => userId === auth.currentUser?.id);

/** The orders whose end the customer hasn't been told yet. */
export const getOrdersUnderWay = async (state: RootState) =>
  (await getSentOrders(state)).filter(({ isTold }) => !isTold);

/** Looks once what has become of an order, and keeps the id that it has got meanwhile. */
export const lookAt = async (kept: OrderUnderWay) => {
  // Another window of the browser may have got further with it.
  const sent = (await ordersUnderWay.find(kept)) ?? kept;
  const sighting = await orderService.find(sent);
  const order = typeof sighting === 'object' ? sighting : undefined;
  if (order && sent.id === undefined) await ordersUnderWay.update(sent, { id: order.id });
  return { sent, sighting, order };
};

/** An order that was sent before, and decides what becomes of the next one. */
export interface FormerOrder {
  sent: OrderUnderWay;
  order?: OrderRecord;
  meaning: Meaning;
}

/** The first look of every confirmation. Null where nothing that was sent before stands in its way. */
export const findFormerOrder =
  (wish: Wish, patience = 0): Thunk<Promise<FormerOrder | null>> =>
  async (_, getState) => {
    const sentOrders = await getSentOrders(getState());
    for (const kept of sentOrders.filter(order => concerns(order, wish))) {
      const look = async () => {
        const { sent, sighting, order } = await lookAt(kept);
        return { sent, order, meaning: meaningOf(sent, sighting, wish) };
      };
      const former = await retry(look, { isEnough: ({ meaning }) => meaning !== 'unclear', patience });
      if (former.meaning === 'over') await ordersUnderWay.forget(kept);
      else if (former.meaning !== 'beside') return former;
    }
    return null;
  };
