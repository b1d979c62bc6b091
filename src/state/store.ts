/*
 * Creates the store once, when the module is first imported, then passes that same instance to
 * `provideStore` and `keepCartPriced`.
 */
import { analyticsMiddleware } from './analytics/middleware';
import { appReadyMiddleware } from './appReadyMiddleware';
import { provideStore } from './appStore';
import { keepCartPriced } from './cart/keepCartPriced';
import { createStore } from './createStore';
import { navMiddleware } from './nav/middleware';

export const store = createStore([navMiddleware], [analyticsMiddleware, appReadyMiddleware]);

provideStore(store);
keepCartPriced(store);
