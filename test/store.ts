import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import type { Dispatch } from '@state/core/actions';
import { createStore } from '@state/createStore';
import type { RootState } from '@state/rootState';

/** Creates a store for one test. `seen` lists the actions that have reached its reducers. */
export const createTestStore = (...middlewares: Middleware<unknown, RootState, Dispatch>[]) => {
  const seen: UnknownAction[] = [];
  const record: Middleware<unknown, RootState, Dispatch> = () => next => action => {
    seen.push(action as UnknownAction);
    return next(action);
  };
  return { ...createStore([], [...middlewares, record]), seen };
};
