import type { Middleware } from '@reduxjs/toolkit';
import type { Dispatch } from '../core/actions';
import type { RootState } from '../rootState';
import { completeTransition } from './actions';

/** The longest that a change of screen takes to run. */
const TRANSITION_MS = 400;

/** Ends `isTransitioning` once the transition that a change of screen has started must be over. */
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
