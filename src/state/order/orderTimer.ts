import { timers } from '@constants/orders';
import { background } from '@platform/background';

/**
 * How the time to undo an order ended. A `late` order isn't sent, because the device has slept and the customer no
 * longer expects it.
 */
type TimerEnd = 'due' | 'undone' | 'late';

export interface OrderTimer {
  /** The milliseconds that remain to undo the order. */
  timeToUndo: () => number;
  /** Whether the order waits to be sent, so that the customer can still change their mind. */
  isPending: () => boolean;
  end: Promise<TimerEnd>;
  /** Cancels the order. Returns false if it has already been sent, since timers can be late. */
  undo: () => boolean;
}

/** How late the order may be sent, in milliseconds. A device that wakes up later must not send an old order. */
const MAX_DELAY = 60_000;

/**
 * Delays a confirmed order by some seconds, so that the customer can undo it. The order is sent at once if the customer
 * leaves the app or has already left, because timers stop in the background.
 */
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
    stopListening();
    resolve(how);
    return wasPending;
  };
  const send = () => {
    finish(Date.now() - start < timers.orderGeneration + MAX_DELAY ? 'due' : 'late');
  };
  const timer = setTimeout(send, timers.orderGeneration);
  const stopListening = background.onLeave(send);
  if (background.isHidden()) send();

  return {
    timeToUndo: () => start + timers.disableButton - Date.now(),
    isPending: () => isPending,
    end,
    undo: () => finish('undone'),
  };
};
