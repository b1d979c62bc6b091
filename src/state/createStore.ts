import { configureStore, type Middleware } from '@reduxjs/toolkit';
import type { AppStore } from './appStore';
import type { Dispatch } from './core/actions';
import { fetchMiddleware } from './core/fetchMiddleware';
import { rootReducer } from './rootReducer';
import type { RootState } from './rootState';

type AppMiddleware = Middleware<unknown, RootState, Dispatch>;

/**
 * Creates a store with the middleware that runs before and after thunks and fetches. The toolkit's own checks are off,
 * because the state holds callbacks; the types check what is dispatched.
 */
export const createStore = (before: readonly AppMiddleware[], after: readonly AppMiddleware[]) =>
  configureStore({
    reducer: rootReducer,
    // Actions can contain passwords and card numbers, so release builds have no developer tools.
    devTools: __DEV__,
    middleware: getDefaults =>
      getDefaults({ immutableCheck: false, serializableCheck: false, actionCreatorCheck: false })
        .prepend(...(before as Middleware[]))
        .concat(fetchMiddleware as Middleware, ...(after as Middleware[])),
  }) as unknown as AppStore;
