import { build } from '@platform/build';
import { crashReporter } from '@platform/crashReporter';
import { links } from '@platform/links';
import * as voiceShortcut from '@platform/voiceShortcut';
import { authActions } from '@state/auth/actions';
import { getCurrentRouteName } from '@state/nav/selectors';
import { MY_TOP_ORDER_ACTIVITY } from '@state/order/quickOrder';
import * as wallet from '@state/order/wallet';
import { createTestStore } from '../../test/store';
import { configSiriShortcuts, resolveHandledOpenURL, setupGetInitialURL } from './deepLinks';

const host = `https://${build.DEEP_LINK_HOST}`;
const walletReturn = build.FPAY_APP_RETURN_URL;
const menuLink = `${host}/menu?promo_id=7`;

const steps: string[] = [];

/** Returns a function that only records its call. */
const noted = (name: string) => async () => {
  steps.push(name);
};

beforeEach(() => {
  steps.length = 0;
  jest.spyOn(authActions, 'initialLoading').mockImplementation(() => noted('load'));
  jest.spyOn(authActions, 'followLink').mockImplementation(noted);
  jest.spyOn(wallet, 'processFpayResult').mockImplementation(() => noted('wallet'));
});

afterEach(() => jest.restoreAllMocks());

const launch = async (url: string | null) => {
  jest.spyOn(links, 'getInitial').mockResolvedValue(url);
  // A slow payment doesn't delay the start.
  jest.spyOn(wallet, 'processFpayResult').mockImplementation(() => () => {
    steps.push('wallet');
    return new Promise(() => undefined);
  });
  const store = createTestStore();
  await store.dispatch(setupGetInitialURL());
  return store.getState();
};

test.each([
  ['no link', null, null, ['load']],
  ['a link to the menu', menuLink, menuLink, ['load']],
  ['a link to nothing in particular', `${host}/nosotros`, null, ['load']],
  ['a link to another host that begins alike', `${host}.evil.example/menu`, null, ['load']],
  ['the way back from the wallet', `${walletReturn}?id=1`, null, ['load', 'wallet']],
])('a launch by %s', async (_, url, kept, expected) => {
  const { auth } = await launch(url);
  expect(auth.deepLinkUrl).toBe(kept);
  expect(steps).toEqual(expected);
});

test.each([
  [menuLink, [menuLink]],
  [`${walletReturn}?id=1`, ['wallet']],
  [`${walletReturn}-evil?id=1`, []],
  [`https://evil.example/?next=${menuLink}`, []],
])('while the app runs, %s leads to %j', async (url, expected) => {
  await createTestStore().dispatch(resolveHandledOpenURL(url));
  expect(steps).toEqual(expected);
});

test('the voice shortcut leads to the quick order, and no other activity does', () => {
  const subscribe = jest.spyOn(voiceShortcut, 'subscribeToVoiceShortcuts').mockReturnValue(() => undefined);
  createTestStore().dispatch(configSiriShortcuts());
  const invoke = subscribe.mock.calls[0]?.[0];
  invoke?.('com.crustova.Other');
  expect(steps).toEqual([]);
  invoke?.(MY_TOP_ORDER_ACTIVITY);
  expect(steps).toEqual(['quickorder']);
});

test.each([
  [1, ['load'], 'InitialLoading'],
  [2, [], 'Menu'],
])('after %d failed loads: %j, and the customer is at %s', async (failures, expected, routeName) => {
  const report = jest.spyOn(crashReporter, 'report').mockImplementation();
  const failure = () => Promise.reject(new Error('The storage is broken'));
  for (let failed = 0; failed < failures; failed += 1) {
    jest.mocked(authActions.initialLoading).mockReturnValueOnce(failure);
  }
  const { auth, nav } = await launch(null);
  expect(steps).toEqual(expected);
  expect(getCurrentRouteName(nav)).toBe(routeName);
  expect(auth.initialLoading).toBe(routeName !== 'Menu');
  expect(report).toHaveBeenCalledTimes(failures - 1);
});
