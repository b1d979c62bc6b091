/** In milliseconds from the confirmation of an order. */
export const timers = {
  /** When it is sent. */
  orderGeneration: 9000,
  /** When it can no longer be undone. */
  disableButton: 7000,
} as const;
