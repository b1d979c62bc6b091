import type { OrderStatus, PaymentStatus } from '@wire/orders';

/** What happens after an order has been confirmed, in milliseconds. */
export const timers = {
  /** When it is sent. */
  orderGeneration: 9000,
  /** When it can no longer be undone. */
  disableButton: 7000,
  /** Lets the animation that shows the waiting last as long as it: a factor. */
  spinnerSpeed: 0.7,
} as const;

/** For how long is waited for what becomes of an order, in milliseconds. */
export const waits = {
  /** Until its job has made it, all repeated requests included. */
  orderJob: 100_000,
  /** Between two requests, where a service has failed the first. */
  nextPost: 2000,
  /** An order may still be made for so long after its request has ended without an answer. */
  lostRequest: 100_000,
  /** For an order whose answer was lost, by who sees it being made. */
  lostAnswer: 40_000,
  /** For a former order whose fate is unclear, before the customer is asked about it. */
  formerOrder: 100_000,
  /** For what becomes of an order while the customer may go on. */
  follow: 100_000,
  /** For the outcome of a payment. */
  payment: 120_000,
  /** For a job that the wallet's return is told by: an order lasts so long without its money. */
  walletReturn: 600_000,
  /** After which an order that another guest of this device has given can't be paid any more. */
  othersOrder: 900_000,
} as const;

/** Where an order is on its way. */
export const orderStatus = {
  SCHEDULE: 'creation_scheduled',
  FOR_LATER: 'for_later',
  CREATED: 'created',
  APPROVED: 'approved',
  COOKING: 'cooking',
  KITCHEN_DELAY: 'kitchen_delay',
  MAKING: 'prepared',
  DELIVERY: 'in_transit',
  ZIDURUVAR: 'dispatch_car',
  READY: 'ready',
  PICKUP: 'fulfilled',
  PENDING_ONLINE_PAYMENT: 'pending_online_payment',
  PAYMENT_FAILED: 'payment_failed',
  CANCELED: 'canceled',
} as const satisfies Record<string, OrderStatus>;

export const PAYMENT_STATUS = {
  CREATED: 'created',
  COMPLETED: 'completed',
  CANCELLED: 'cancelled',
  FAILED: 'failed',
  REVERSED: 'reversed',
  UNAUTHORIZED: 'unauthorized',
  /** The bank wants to ask the customer first. */
  SECURE_VALIDATION: 'secure_validation',
} as const satisfies Record<string, PaymentStatus>;

/** In which ways a store takes orders for later. */
export const ORDER_METHOD = {
  BOTH: 'both',
  NEITHER: 'neither',
  KZ_DELIVERY: 'kz_delivery',
  IN_STORE: 'in_store',
} as const;
