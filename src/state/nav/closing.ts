import type { Thunk } from '../core/actions';
import { back, type NavAction } from './actions';
import { focusedPath } from './navigators';

/** Remembers the current screen. Returns a function that tells whether the customer has left it since. */
export const leavingOfScreen = (): Thunk<() => boolean> => (_, getState) => {
  const keyOnShow = () => focusedPath(getState().nav).at(-1)?.key;
  const key = keyOnShow();
  return () => keyOnShow() !== key;
};

/**
 * Remembers the current screen. Returns a function that closes it after a request, unless the customer has left it
 * meanwhile.
 */
export const closingOfScreen =
  (step: NavAction = back()): Thunk<() => void> =>
  dispatch => {
    const hasLeft = dispatch(leavingOfScreen());
    return () => {
      if (!hasLeft()) dispatch(step);
    };
  };

/**
 * Wraps the action of a button that closes its screen, because a quick second press would also close the screen below.
 */
export const whenSettled =
  (close: () => void): Thunk =>
  (_, getState) => {
    if (!getState().nav.isTransitioning) close();
  };
