import { without } from '@services/cart/lineList';
import { haveSameLine } from '@services/cart/sameLine';
import type { CartLine } from '@services/models/cart';
import { orderService } from '@services/orders';
import {
  bySteps,
  type CurrentOrder,
  isGone,
  type NextStep,
  nextStep,
  type OrderLookup,
} from '@services/orders/nextStep';
import { outcomeOfOrder } from '@services/orders/outcome';
import { type SentOrder, sentOrders } from '@services/orders/sentOrders';
import { retry } from '@utils/retry';
import type { OrderRecord } from '@wire/orders';
import type { Thunk } from '../core/actions';
import type { RootState } from '../rootState';

/**
 * Whether the order was sent by the person who uses the app now. All guests of a device count as one person, and a guest
 * may sign in later.
 */
export const isOwnOrder = ({ auth }: RootState, { isGuest, userId }: SentOrder) =>
  isGuest || userId === auth.currentUser?.id;

/** Returns the recent orders of this customer, newest first. */
export const getSentOrders = async (state: RootState): Promise<SentOrder[]> =>
  (await sentOrders.get()).filter(sent => isOwnOrder(state, sent));

/** Asks the backend once about an order, and stores what it learns. */
export const checkSentOrder =
  (kept: SentOrder): Thunk<Promise<{ sent: SentOrder; seen: OrderLookup }>> =>
  async (_, getState) => {
    const { sentAt } = kept;
    // The stored order may know more by now, and is old if the device's clock was corrected meanwhile.
    const sent = (await sentOrders.find({ sentAt })) ?? kept;
    const otherIds = (await sentOrders.get()).filter(order => order.sentAt !== sentAt).map(({ id }) => id);
    const seen = await orderService.find(sent, { userId: getState().auth.currentUser?.id, otherIds });
    // A refused order is kept: some gateways let their customers try again on the same page.
    if (isGone(seen)) await sentOrders.forget(sent);
    else if (typeof seen === 'object' && sent.id === undefined) await sentOrders.learn(sent, { id: seen.id });
    return { sent, seen };
  };

/** An earlier order, and what it means for the current one. */
export interface FormerOrder {
  step: NextStep;
  sent: SentOrder;
  record?: OrderRecord;
}

/**
 * Whether the customer wants these lines beside an earlier order, and has said so. If they contain all of its dishes,
 * perhaps only the way to pay has changed.
 */
export const areWantedBeside = (items: readonly CartLine[], { isLetGo, prices }: SentOrder) =>
  isLetGo === true && without(prices.items, items).length > 0;

/**
 * Whether an earlier order can affect the current one. If its success has been shown, it only matters when that
 * happened after the customer pressed "Confirmar", and both have a dish in common: the customer wanted it once.
 */
const canAffect = (sent: SentOrder, current: CurrentOrder, toldBefore: readonly number[]) => {
  const { sentAt, isTold, prices } = sent;
  const { items } = current.prices;
  if (areWantedBeside(items, sent)) return false;
  return !isTold || (!toldBefore.includes(sentAt) && haveSameLine(prices.items, items));
};

/** Checks all earlier orders, and returns the one that decides about the current order, if any does. */
export const findFormerOrder =
  (
    current: CurrentOrder,
    toldBefore: readonly number[],
    patience = 0,
  ): Thunk<Promise<FormerOrder | undefined>> =>
  (dispatch, getState) => {
    const look = async () => {
      const sentByCustomer = await getSentOrders(getState());
      const orders = sentByCustomer.filter(order => canAffect(order, current, toldBefore));
      const found = await Promise.all(
        orders.map(async (kept): Promise<FormerOrder> => {
          const { sent, seen } = await dispatch(checkSentOrder(kept));
          const step = nextStep(sent, seen, current);
          const record = typeof seen === 'object' ? seen : undefined;
          // A success that no longer matters has been eaten, and isn't told after the next meal's.
          if (step === 'pass' && record && outcomeOfOrder(record) === 'done') await sentOrders.forget(sent);
          return { step, sent, record };
        }),
      );
      return found
        .filter(({ step }) => step !== 'pass')
        .sort((one, other) => bySteps(one.step, other.step))[0];
    };
    return retry(look, { isEnough: former => former?.step !== 'wait', patience });
  };
