import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { analyticsMiddleware } from './analytics/middleware';
import { appReadyMiddleware } from './appReadyMiddleware';
import { type AppStore, provideStore } from './appStore';
import { fetchMiddleware } from './core/fetchMiddleware';
import { thunkMiddleware } from './core/thunkMiddleware';
import './featureDialogs';
import { navMiddleware } from './nav/middleware';
import { rootReducer } from './rootReducer';

export const store = createStore(
  rootReducer,
  applyMiddleware(navMiddleware, thunkMiddleware, fetchMiddleware, analyticsMiddleware, appReadyMiddleware),
) as unknown as AppStore;

provideStore(store);
