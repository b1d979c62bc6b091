import type { Thunk } from '../core/actions';
import { leavingOfScreen } from '../nav/closing';

let last: object | null = null;

/**
 * Begins the choice of an address or a store. Only the last choice counts, while what an earlier one needs may still be
 * on its way. Returns a function that tells whether this one is outdated: the customer has chosen or typed something
 * else since, or has left the screen.
 */
export const choosing = (): Thunk<() => boolean> => dispatch => {
  const hasLeft = dispatch(leavingOfScreen());
  const choice = {};
  last = choice;
  return () => choice !== last || hasLeft();
};
