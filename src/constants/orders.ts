import type { OrderStatus, PaymentStatus } from '@wire/orders';

/** The times after an order's confirmation, in milliseconds. */
export const timers = {
  /** After this time the order is sent. */
  orderGeneration: 9000,
  /** After this time the order can no longer be undone. */
  disableButton: 7000,
  /** The speed factor that makes the waiting animation last until the order is sent. */
  spinnerSpeed: 0.7,
} as const;

/** How long the app waits for the result of an order, in milliseconds. */
export const waits = {
  /** For the backend's job to create the order, including repeated requests. */
  orderJob: 100_000,
  /** Between two requests, if another service of the backend has failed. */
  nextPost: 2000,
  /** For an order to appear after its request was lost. After this time it counts as not placed. */
  lostRequest: 100_000,
  /** For a lost order to be found while the customer watches the progress. */
  lostAnswer: 40_000,
  /** For an earlier order with an unknown result, before the customer is asked about it. */
  formerOrder: 100_000,
  /** For checking the cart after "Confirmar". After this time the phone has slept, and nothing is sent. */
  checking: 120_000,
  /** For sending a confirmed order. After this time the phone has slept, and the customer no longer expects it. */
  sending: 600_000,
  /** For an earlier order, while the customer continues to use the app. */
  follow: 100_000,
  /** For the result of a payment. */
  payment: 120_000,
  /** For reporting the wallet's result. The backend cancels an unpaid order after this time. */
  walletReturn: 600_000,
  /** For an order that another guest of this device has placed. After this time it can no longer be paid. */
  othersOrder: 900_000,
  /** For an order to matter after the time for which it was wanted. Whoever confirms later wants another one. */
  news: 10_800_000,
  /**
   * For an order to matter after it was handed over. This is more than the hour by which a device's clock may be
   * corrected meanwhile.
   */
  servedOrder: 7_200_000,
} as const;

/** The statuses of an order. */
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
  /** The bank wants the customer to confirm the payment. */
  SECURE_VALIDATION: 'secure_validation',
} as const satisfies Record<string, PaymentStatus>;

/** Whether a store takes orders for immediate delivery, scheduled ones, or both. */
export const ORDER_METHOD = {
  BOTH: 'both',
  NEITHER: 'neither',
  KZ_DELIVERY: 'kz_delivery',
  IN_STORE: 'in_store',
} as const;
