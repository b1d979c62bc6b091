import type { Thunk } from '../core/actions';
import { back, type NavAction } from './actions';
import { focusedPath } from './navigators';

/** Remembers the screen on show and tells, whenever asked, whether the customer has left it since. */
export const leavingOfScreen = (): Thunk<() => boolean> => (_, getState) => {
  const keyOnShow = () => focusedPath(getState().nav).at(-1)?.key;
  const key = keyOnShow();
  return () => keyOnShow() !== key;
};

/**
 * Remembers the screen on show and gives back how to close it once a request has ended. By then the customer may
 * have left it, and nothing happens.
 */
export const closingOfScreen =
  (step: NavAction = back()): Thunk<() => void> =>
  dispatch => {
    const hasLeft = dispatch(leavingOfScreen());
    return () => {
      if (!hasLeft()) dispatch(step);
    };
  };

/** For buttons that close the screen on show: a quick second press would close the screen below it as well. */
export const whenSettled =
  (close: () => void): Thunk =>
  (_, getState) => {
    if (!getState().nav.isTransitioning) close();
  };
