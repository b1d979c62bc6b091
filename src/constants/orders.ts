/** What happens after an order has been confirmed, in milliseconds. */
export const timers = {
  /** When it is sent. */
  orderGeneration: 9000,
  /** When it can no longer be undone. */
  disableButton: 7000,
  /** Lets the animation that shows the waiting last as long as it: a factor. */
  spinnerSpeed: 0.7,
} as const;
