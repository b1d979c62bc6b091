import { timers } from '@constants/orders';

export interface OrderTimer {
  /** For how many more milliseconds the customer may undo the order. */
  timeToUndo: () => number;
  /** Keeps the order from being sent. False if it has gone out already, as timers can be late. */
  undo: () => boolean;
  /** Sends the order without a further wait. */
  sendNow: () => void;
}

/** How late a timer may be, in milliseconds: a device that has slept wakes to a wish of yesterday's. */
const MOST_DELAY = 60_000;

/** Sends a confirmed order after some seconds, so that it can be undone. One whose time is long over isn't sent. */
export const startOrderTimer = (send: () => unknown, giveUp = (): unknown => undefined): OrderTimer => {
  const start = Date.now();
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
  const timer = setTimeout(() => {
    if (Date.now() - start < timers.orderGeneration + MOST_DELAY) sendNow();
    else if (undo()) giveUp();
  }, timers.orderGeneration);

  return { timeToUndo: () => start + timers.disableButton - Date.now(), undo, sendNow };
};
