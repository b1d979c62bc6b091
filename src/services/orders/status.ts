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

/** How the app shows one step of an order's progress. */
interface StatusInfo {
  /** The position in the progress: received, being made, in the oven, and on its way or ready. */
  index: 0 | 1 | 2 | 3;
  /** The step's picture once it is reached, and the one before that. */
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

/** The display data of a status; undefined if the status isn't part of the progress, such as a cancelled order's. */
export const orderStatusInfo = (status: OrderStatus) => infos[status];

/** Whether an order has reached a step. */
export const isOrderStatusDone = (step: OrderStatus, status: OrderStatus) => {
  const [wanted, reached] = [orderStatusInfo(step), orderStatusInfo(status)];
  return wanted !== undefined && reached !== undefined && reached.index >= wanted.index;
};

export const orderStatusIcon = (status: OrderStatus, isDone: boolean) =>
  orderStatusInfo(status)?.icons[isDone ? 0 : 1];

export const orderStatusText = (status: OrderStatus) => orderStatusInfo(status)?.title() ?? '';

/** The pictures by the index of the status. */
const scenes = ['img_success_pizzaInBox', 'order_in_preparation', 'order_in_oven', 'order_ready'] as const;

/** Returns a picture of what is happening to the food. */
export const orderScene = (status: OrderStatus) => scenes[orderStatusInfo(status)?.index ?? 0];

/** The share of its progress that an order has completed, from 0 to 1. */
export const progressByStatus = (status: OrderStatus) => {
  const info = orderStatusInfo(status);
  return info && info.index / 3;
};

/**
 * Whether the order is brought to the customer's car, which the name Ziduruvar stands for. The backend stores such an
 * order as a pick-up with the id of the parking place.
 */
const isZiduruvarInfo = ({ hotspotId, dispatchMethod }: Order) =>
  isPickUp(dispatchMethod) && Boolean(hotspotId);

const lastStepOf = (order: Order) => {
  if (isDelivery(order.dispatchMethod)) return orderStatus.DELIVERY;
  return isZiduruvarInfo(order) ? orderStatus.ZIDURUVAR : orderStatus.PICKUP;
};

/** Lists the steps of an order's progress. */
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

/** A sentence that tells the customer where the order is. */
export const orderText = (status: OrderStatus) => sentences[status]?.() ?? '';

/** How long an order of gift cards remains among the active ones, in milliseconds. */
const TIME_TO_SHOW_GIFTCARDS = 30_000_000;

export const buysGiftCardsOnly = ({ items }: Order) => items.length > 0 && items.every(isGiftCardLine);

/**
 * Whether an order belongs to the active ones. An order of gift cards is complete as soon as it is paid, but customers
 * look for it there for some time.
 */
export const shouldShowItemAsActive = (order: Order) =>
  buysGiftCardsOnly(order) &&
  order.status !== orderStatus.CANCELED &&
  order.createdAt !== undefined &&
  now().getTime() - new Date(order.createdAt).getTime() < TIME_TO_SHOW_GIFTCARDS;

/** The statuses of orders that have failed or may still fail. They don't replace an earlier order that wasn't paid. */
const NOT_A_REPLACEMENT: readonly OrderStatus[] = ['pending_online_payment', 'canceled', 'failed'];

/**
 * Whether a later order has taken the place of one that couldn't be paid: it has the same dishes, or couldn't be paid
 * either.
 */
export const isReplaced = (order: Order, orders: readonly Order[]) =>
  order.status === orderStatus.PAYMENT_FAILED &&
  orders.some(
    ({ id, status, items }) =>
      id > order.id && !NOT_A_REPLACEMENT.includes(status) && signatureOf(items) === signatureOf(order.items),
  );
