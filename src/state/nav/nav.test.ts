import type { RouteName } from '@constants/routes';
import { inCountry } from '../../../test/country';
import * as nav from './actions';
import { focusedPath } from './navigators';
import { navReducer } from './reducer';
import { getCurrentRouteName } from './selectors';

const after = (...actions: nav.NavAction[]) =>
  actions.reduce(navReducer, navReducer(undefined, { type: 'start' }));

const home = nav.reset({ index: 0, actions: [{ routeName: 'MainStack', action: { routeName: 'Home' } }] });
/** A destination with any params, for tests only. */
const to = (destination: object) => destination as nav.LastDestination;
const go = (routeName: RouteName, params?: object) => nav.navigate(to({ routeName, params }));

const onShow = (...actions: nav.NavAction[]) => getCurrentRouteName(after(...actions));
const mainStack = (...actions: nav.NavAction[]) =>
  after(...actions).routes[0]?.state?.routes.map(({ name }) => name);
const paramsOnShow = (...actions: nav.NavAction[]) => focusedPath(after(...actions)).at(-1)?.params;

test.each<[string, RouteName, nav.NavAction[]]>([
  ['the loading screen comes first', 'InitialLoading', []],
  ['home opens on the menu', 'Menu', [home]],
  ['a tab opens its first tab', 'ActiveOrders', [home, go('Orders')]],
  ['a route deep inside is reached by name', 'PastOrders', [home, go('PastOrders')]],
  ['a sheet opens above the screens', 'Modal', [home, go('Cart'), go('Modal')]],
  ['a second sheet opens above the first', 'NestedModal', [home, go('Modal'), go('NestedModal')]],
  ['a screen below a sheet closes the sheet', 'Cart', [home, go('Cart'), go('Modal'), go('Cart')]],
  ['back closes a sheet before anything else', 'Cart', [home, go('Cart'), go('Modal'), nav.back()]],
  ['back returns to the tab before', 'Profile', [home, go('Profile'), go('PastOrders'), nav.back()]],
  ['back has nowhere to go from the first tab', 'Menu', [home, nav.back()]],
  ['back for a screen that has gone does nothing', 'Cart', [home, go('Cart'), nav.back({ key: 'gone' })]],
  ['pop to top leaves the first screen', 'Menu', [home, go('Cart'), go('MyCards'), nav.popToTop()]],
  ['pop from a tab stays', 'Menu', [home, nav.pop()]],
  ['nothing leaves the maintenance', 'Maintenance', [home, go('Maintenance'), home, nav.back()]],
  ['after it, a sheet is still open', 'Modal', [home, go('Modal'), go('Maintenance'), nav.endMaintenance()]],
  ['what has led on meanwhile counts', 'Menu', [go('Login'), go('Maintenance'), home, nav.endMaintenance()]],
])('%s: %s', (_, routeName, actions) => {
  expect(onShow(...actions)).toBe(routeName);
});

test('a reset leaves nothing to go back to, and can open a tab with params', () => {
  const toMenu = nav.reset({
    index: 0,
    actions: [
      {
        routeName: 'MainStack',
        action: {
          routeName: 'Home',
          action: { routeName: 'Menu', params: { isGuestUser: true } },
        },
      },
    ],
  });
  const state = after(home, go('Cart'), go('Modal'), toMenu);
  expect(focusedPath(state).map(({ name, params }) => [name, params])).toEqual([
    ['MainStack', undefined],
    ['Home', undefined],
    ['Menu', { isGuestUser: true }],
  ]);
  expect(navReducer(state, nav.back())).toEqual(state);
});

test('navigate returns to an open entry and merges its params; push always adds one', () => {
  const step = (n: number) => nav.push(to({ routeName: 'MakeYourOfferStep', params: { n } }));
  expect(mainStack(home, step(1), step(2), go('MyCards'))).toEqual([
    'Home',
    'MakeYourOfferStep',
    'MakeYourOfferStep',
    'MyCards',
  ]);
  const returned = [home, go('Cart', { a: 1, b: 1 }), go('MyCards'), go('Cart', { b: 2 })];
  expect(mainStack(...returned)).toEqual(['Home', 'Cart']);
  expect(paramsOnShow(...returned)).toEqual({ a: 1, b: 2 });
});

test('replace, pop by count and params change the screen on show', () => {
  expect(mainStack(home, go('Cart'), nav.replace({ routeName: 'MyCards' }))).toEqual(['Home', 'MyCards']);
  expect(mainStack(home, go('Cart'), go('MyCards'), go('MyCoupons'), nav.pop({ n: 2 }))).toEqual([
    'Home',
    'Cart',
  ]);
  expect(paramsOnShow(home, go('Cart', { a: 1 }), nav.setParams({ params: { b: 2 } }))).toEqual({
    a: 1,
    b: 2,
  });
});

test('params may hold functions, and other actions leave the state as it is', () => {
  const onClose = () => undefined;
  const state = after(home, go('Modal', { onClose }));
  expect(focusedPath(state).at(-1)?.params?.onClose).toBe(onClose);
  expect(navReducer(state, { type: '@@CART/CLEAR' })).toBe(state);
});

test('a change of screen is a transition until it is completed, a change of tab is none', () => {
  expect(after(home, nav.completeTransition(), go('Profile')).isTransitioning).toBe(false);
  expect(after(home, nav.completeTransition(), go('Cart')).isTransitioning).toBe(true);
  expect(after(home, go('Cart'), nav.completeTransition()).isTransitioning).toBe(false);
});

test('tabs are keyed by their names, and Points exists only with the points programme', () => {
  const tabs = (ENABLE_CRUSTO_POINTS: string) =>
    inCountry(
      'cl',
      () => {
        const { navReducer: reducer } = require('./reducer') as typeof import('./reducer');
        return focusedPath(reducer(undefined, home))
          .find(({ name }) => name === 'Home')
          ?.state?.routes.map(({ key }) => key);
      },
      { ENABLE_CRUSTO_POINTS },
    );
  expect(tabs('true')).toEqual(['Menu', 'Promotions', 'Points', 'Orders', 'Profile', 'GiftCard']);
  expect(tabs('false')).toEqual(['Menu', 'Promotions', 'Orders', 'Profile', 'GiftCard']);
});
