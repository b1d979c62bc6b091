import type { AppStore } from '@state/appStore';
import type { Dispatch, PlainAction } from '@state/core/actions';
import { fetchMiddleware } from '@state/core/fetchMiddleware';
import { thunkMiddleware } from '@state/core/thunkMiddleware';
import { type RootState, rootReducer } from '@state/rootReducer';
import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux';

/** A store of its own for one test, which also tells what has reached its reducers. */
export const createTestStore = (...middlewares: Middleware<unknown, RootState, Dispatch>[]) => {
  const seen: PlainAction[] = [];
  const record: Middleware = () => next => action => {
    seen.push(action as PlainAction);
    return next(action);
  };
  const store = createStore(
    rootReducer,
    applyMiddleware(thunkMiddleware, fetchMiddleware, ...middlewares, record),
  ) as unknown as AppStore;
  return { ...store, seen };
};
