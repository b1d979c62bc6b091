import { orderStatus } from '@constants/orders';
import { strings } from '@translations/orders';
import { now } from '@utils/clock';
import type { OrderStatus } from '@wire/orders';
import { signatureOf } from '../cart/request';
import { isDelivery, isPickUp } from '../delivery/dispatchTypes';
import { isGiftCardLine } from '../models/cart';
import type { Order } from '../models/order';

type StepPicture =
  | `ic_${'check' | 'cooking' | 'oven' | 'delivery' | 'pickup'}_on`
  | `ic_${'cooking' | 'oven' | 'delivery' | 'pickup'}_off`
  | 'ic_time'
  | 'ic_time_verde'
  | 'car'
  | 'car_on';

/** A step of an order's way, and the status that stands for it. */
interface StatusInfo {
  /** Received, being made, in the oven, and on its way or ready. */
  index: 0 | 1 | 2 | 3;
  /** Once it is reached, and before. */
  icons: readonly [StepPicture, StepPicture];
  title: () => string;
}

const received: Omit<StatusInfo, 'title'> = { index: 0, icons: ['ic_check_on', 'ic_check_on'] };
const cooking: StatusInfo = { index: 1, icons: ['ic_cooking_on', 'ic_cooking_off'], title: strings.COOKING };
const pickUp: StatusInfo = { index: 3, icons: ['ic_pickup_on', 'ic_pickup_off'], title: strings.PICKUP };

const infos: Readonly<Partial<Record<OrderStatus, StatusInfo>>> = {
  [orderStatus.APPROVED]: { ...received, title: strings.APPROVED },
  [orderStatus.SCHEDULE]: { index: 0, icons: ['ic_time_verde', 'ic_time'], title: strings.SCHEDULE },
  [orderStatus.CREATED]: { ...received, title: strings.MAKING },
  [orderStatus.FOR_LATER]: { ...received, title: strings.MAKING },
  [orderStatus.PENDING_ONLINE_PAYMENT]: { ...received, title: strings.MAKING },
  [orderStatus.PAYMENT_FAILED]: { ...received, title: strings.MAKING },
  [orderStatus.COOKING]: cooking,
  [orderStatus.KITCHEN_DELAY]: cooking,
  [orderStatus.MAKING]: { index: 2, icons: ['ic_oven_on', 'ic_oven_off'], title: strings.MAKING },
  [orderStatus.DELIVERY]: {
    index: 3,
    icons: ['ic_delivery_on', 'ic_delivery_off'],
    title: strings.DELIVERY,
  },
  [orderStatus.PICKUP]: pickUp,
  [orderStatus.READY]: pickUp,
  [orderStatus.ZIDURUVAR]: { index: 3, icons: ['car_on', 'car'], title: strings.ZIDURUVAR },
};

/** Undefined for an order that goes no way. */
export const orderStatusInfo = (status: OrderStatus) => infos[status];

/** Whether an order has come as far as a step. */
export const isOrderStatusDone = (step: OrderStatus, status: OrderStatus) => {
  const [wanted, reached] = [orderStatusInfo(step), orderStatusInfo(status)];
  return wanted !== undefined && reached !== undefined && reached.index >= wanted.index;
};

export const orderStatusIcon = (status: OrderStatus, isDone: boolean) =>
  orderStatusInfo(status)?.icons[isDone ? 0 : 1];

export const orderStatusText = (status: OrderStatus) => orderStatusInfo(status)?.title() ?? '';

/** By the index of the status. */
const scenes = ['img_success_pizzaInBox', 'order_in_preparation', 'order_in_oven', 'order_ready'] as const;

/** The picture of what happens to the food now. */
export const orderScene = (status: OrderStatus) => scenes[orderStatusInfo(status)?.index ?? 0];

/** The part of its way that an order has behind it, from 0 to 1. */
export const progressByStatus = (status: OrderStatus) => {
  const info = orderStatusInfo(status);
  return info && info.index / 3;
};

/** A car point's order travels as one to be picked up, with the point's id. */
const isZiduruvarInfo = ({ hotspotId, dispatchMethod }: Order) =>
  isPickUp(dispatchMethod) && Boolean(hotspotId);

const lastStepOf = (order: Order) => {
  if (isDelivery(order.dispatchMethod)) return orderStatus.DELIVERY;
  return isZiduruvarInfo(order) ? orderStatus.ZIDURUVAR : orderStatus.PICKUP;
};

/** The way of an order, step by step. */
export const stepsOf = (order: Order): readonly OrderStatus[] => [
  order.forLater ? orderStatus.SCHEDULE : orderStatus.APPROVED,
  orderStatus.COOKING,
  orderStatus.MAKING,
  lastStepOf(order),
];

const sentences: Readonly<Partial<Record<OrderStatus, () => string>>> = {
  [orderStatus.CREATED]: strings.ORDER_APPROVED,
  [orderStatus.APPROVED]: strings.ORDER_APPROVED,
  [orderStatus.SCHEDULE]: strings.ORDER_SCHEDULE,
  [orderStatus.COOKING]: strings.ORDER_COOKING,
  [orderStatus.KITCHEN_DELAY]: strings.ORDER_COOKING,
  [orderStatus.MAKING]: strings.ORDER_MAKING,
  [orderStatus.DELIVERY]: strings.ORDER_DELIVERY,
  [orderStatus.PICKUP]: strings.ORDER_PICKUP,
  [orderStatus.READY]: strings.ORDER_PICKUP,
  [orderStatus.FOR_LATER]: strings.ORDER_FOR_LATER,
  [orderStatus.PENDING_ONLINE_PAYMENT]: strings.ORDER_PENDING,
  [orderStatus.PAYMENT_FAILED]: strings.PAYMENT_FAILED,
};

/** Where the order is, as a sentence. */
export const orderText = (status: OrderStatus) => sentences[status]?.() ?? '';

/** How long gift cards that were bought count as news, in milliseconds. */
const TIME_TO_SHOW_GIFTCARDS = 30_000_000;

export const buysGiftCardsOnly = ({ items }: Order) => items.length > 0 && items.every(isGiftCardLine);

/** Gift cards are sent at once: their order is over as soon as it is paid, but the customer looks for it. */
export const shouldShowItemAsActive = (order: Order) =>
  buysGiftCardsOnly(order) &&
  order.createdAt !== undefined &&
  now().getTime() - new Date(order.createdAt).getTime() < TIME_TO_SHOW_GIFTCARDS;

/** One that waits for its money may yet come to nothing, and then the customer looks for the one before. */
const REPLACES_NONE: readonly OrderStatus[] = ['pending_online_payment', 'canceled', 'failed'];

/** Whether an order couldn't be paid, and a later one has brought the same, or couldn't be paid either. */
export const isReplaced = (order: Order, orders: readonly Order[]) =>
  order.status === orderStatus.PAYMENT_FAILED &&
  orders.some(
    ({ id, status, items }) =>
      id > order.id && !REPLACES_NONE.includes(status) && signatureOf(items) === signatureOf(order.items),
  );
