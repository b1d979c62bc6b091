import { timers } from '@constants/orders';

/** How the time to undo an order has ended. One that is `late` isn't sent: its customer has long gone elsewhere. */
type TimerEnd = 'due' | 'undone' | 'late';

export interface OrderTimer {
  /** For how many more milliseconds the customer may undo the order. */
  timeToUndo: () => number;
  end: Promise<TimerEnd>;
  /** Keeps the order from being sent. False if it has gone out already, as timers can be late. */
  undo: () => boolean;
  /** Sends the order without a further wait. */
  sendNow: () => void;
}

/** How late a timer may be, in milliseconds: a device that has slept wakes to a wish of yesterday's. */
const MOST_DELAY = 60_000;

/** Lets a confirmed order wait for some seconds, so that it can be undone. */
export const startOrderTimer = (): OrderTimer => {
  const start = Date.now();
  let isPending = true;
  let resolve = (_: TimerEnd) => {};
  const end = new Promise<TimerEnd>(resolveEnd => {
    resolve = resolveEnd;
  });

  const finish = (how: TimerEnd) => {
    const wasPending = isPending;
    isPending = false;
    clearTimeout(timer);
    resolve(how);
    return wasPending;
  };
  const timer = setTimeout(
    () => finish(Date.now() - start < timers.orderGeneration + MOST_DELAY ? 'due' : 'late'),
    timers.orderGeneration,
  );

  return {
    timeToUndo: () => start + timers.disableButton - Date.now(),
    end,
    undo: () => finish('undone'),
    sendNow: () => {
      finish('due');
    },
  };
};
