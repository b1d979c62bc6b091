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
