import { DELIVERY_TYPES } from '@constants/delivery';
import { strings } from '@translations/orders';
import { now } from '@utils/clock';
import type { OrderStatus } from '@wire/orders';
import { isGiftCardLine } from '../models/cart';
import type { Order } from '../models/order';

/** How far each status is on the way: received, being made, in the oven, on its way or ready. */
const progress: Readonly<Partial<Record<OrderStatus, number>>> = {
  created: 0,
  approved: 0,
  creation_scheduled: 0,
  for_later: 0,
  pending_online_payment: 0,
  payment_failed: 0,
  cooking: 1,
  kitchen_delay: 1,
  prepared: 2,
  in_transit: 3,
  fulfilled: 3,
  ready: 3,
  dispatch_car: 3,
};

export const STEPS = 4;

/** From 0 to 3; undefined for an order that goes no way. */
export const progressByStatus = (status: OrderStatus) => progress[status];

type StepPicture =
  | `ic_${'check' | 'cooking' | 'oven' | 'delivery' | 'pickup'}_on`
  | `ic_${'cooking' | 'oven' | 'delivery' | 'pickup'}_off`
  | 'ic_time'
  | 'ic_time_verde'
  | 'car'
  | 'car_on';

export interface OrderStep {
  title: string;
  /** Once it is reached, and before. */
  icons: readonly [StepPicture, StepPicture];
}

/** A car point's order travels as one to be picked up, with the point's id. */
const isZiduruvar = ({ hotspotId, dispatchMethod }: Order) =>
  dispatchMethod === DELIVERY_TYPES.IN_STORE && Boolean(hotspotId);

const lastStep = (order: Order): OrderStep => {
  if (order.dispatchMethod === DELIVERY_TYPES.KZ_DELIVERY) {
    return { title: strings.DELIVERY(), icons: ['ic_delivery_on', 'ic_delivery_off'] };
  }
  return isZiduruvar(order)
    ? { title: strings.ZIDURUVAR(), icons: ['car_on', 'car'] }
    : { title: strings.PICKUP(), icons: ['ic_pickup_on', 'ic_pickup_off'] };
};

/** The way of an order, step by step. */
export const stepsOf = (order: Order): readonly OrderStep[] => [
  order.forLater
    ? { title: strings.SCHEDULE(), icons: ['ic_time_verde', 'ic_time'] }
    : { title: strings.APPROVED(), icons: ['ic_check_on', 'ic_check_on'] },
  { title: strings.COOKING(), icons: ['ic_cooking_on', 'ic_cooking_off'] },
  { title: strings.MAKING(), icons: ['ic_oven_on', 'ic_oven_off'] },
  lastStep(order),
];

const sentences: Readonly<Partial<Record<OrderStatus, () => string>>> = {
  created: strings.ORDER_APPROVED,
  approved: strings.ORDER_APPROVED,
  creation_scheduled: strings.ORDER_SCHEDULE,
  cooking: strings.ORDER_COOKING,
  kitchen_delay: strings.ORDER_COOKING,
  prepared: strings.ORDER_MAKING,
  in_transit: strings.ORDER_DELIVERY,
  fulfilled: strings.ORDER_PICKUP,
  ready: strings.ORDER_PICKUP,
  for_later: strings.ORDER_FOR_LATER,
  pending_online_payment: strings.ORDER_PENDING,
  payment_failed: strings.PAYMENT_FAILED,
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
