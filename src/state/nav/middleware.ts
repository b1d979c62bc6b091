import type { Middleware } from '@reduxjs/toolkit';
import type { Dispatch } from '../core/actions';
import type { RootState } from '../rootState';
import { completeTransition } from './actions';

/** The longest duration of a transition between screens, in milliseconds. */
const TRANSITION_MS = 400;

/** Resets `isTransitioning` when the transition between two screens must have ended. */
export const navMiddleware: Middleware<unknown, RootState, Dispatch> = ({ dispatch, getState }) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return next => action => {
    const before = getState().nav;
    const result = next(action);
    const after = getState().nav;
    if (after !== before && after.isTransitioning) {
      clearTimeout(timer);
      timer = setTimeout(() => dispatch(completeTransition()), TRANSITION_MS);
    }
    return result;
  };
};
