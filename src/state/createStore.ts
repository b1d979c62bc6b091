import { configureStore, type Middleware } from '@reduxjs/toolkit';
import type { AppStore } from './appStore';
import type { Dispatch } from './core/actions';
import { fetchMiddleware } from './core/fetchMiddleware';
import { rootReducer } from './rootReducer';
import type { RootState } from './rootState';

type AppMiddleware = Middleware<unknown, RootState, Dispatch>;

/**
 * A store with the steps that a dispatch passes before and after thunks and fetches. The state holds callbacks, which
 * the toolkit's own checks would refuse; what `dispatch` takes is checked by its types.
 */
export const createStore = (before: readonly AppMiddleware[], after: readonly AppMiddleware[]) =>
  configureStore({
    reducer: rootReducer,
    // Actions can hold passwords and cards.
    devTools: __DEV__,
    middleware: getDefaults =>
      getDefaults({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false })
        .prepend(...(before as Middleware[]))
        .concat(fetchMiddleware as Middleware, ...(after as Middleware[])),
  }) as unknown as AppStore;
