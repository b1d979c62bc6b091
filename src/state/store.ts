import { analyticsMiddleware } from './analytics/middleware';
import { appReadyMiddleware } from './appReadyMiddleware';
import { provideStore } from './appStore';
import { createStore } from './createStore';
import { navMiddleware } from './nav/middleware';

export const store = createStore([navMiddleware], [analyticsMiddleware, appReadyMiddleware]);

provideStore(store);
