import { timers } from '@constants/orders';

export interface OrderTimer {
  /** For how many more milliseconds the customer may undo the order. */
  timeToUndo: () => number;
  /** Keeps the order from being sent. False if it has gone out already, as timers can be late. */
  undo: () => boolean;
  /** Sends the order without a further wait. */
  sendNow: () => void;
}

/** Sends a confirmed order after some seconds, so that it can be undone. */
export const startOrderTimer = (send: () => unknown): OrderTimer => {
  const start = performance.now();
  let isPending = true;

  const undo = () => {
    const wasPending = isPending;
    isPending = false;
    clearTimeout(timer);
    return wasPending;
  };
  const sendNow = () => {
    if (undo()) send();
  };
  const timer = setTimeout(sendNow, timers.orderGeneration);

  return { timeToUndo: () => start + timers.disableButton - performance.now(), undo, sendNow };
};
