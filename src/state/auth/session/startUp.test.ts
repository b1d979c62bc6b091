import { build } from '@platform/build';
import { authService } from '@services/auth';
import { removeUserHeaders } from '@services/http/clients';
import { waitFor } from '@testing-library/react-native';
import { strings as authStrings } from '@translations/auth';
import { strings } from '@translations/home';
import { startApp } from '../../../../test/app';
import { answerFromBackend, signInBefore } from '../../../../test/backend';
import { loadSharedTexts } from '../../../../test/texts';
import { deliveryActions } from '../../delivery/actions';
import { unconfirmedPointsSelector } from '../../loyalties/balance';
import * as quickOrder from '../../order/quickOrder';
import { authActions } from '../actions';

jest.mock('@platform/connection', () => ({ isOnline: async () => false }));

const { app: server, backend, requests } = answerFromBackend();
const quickOrderToCart = jest.spyOn(quickOrder, 'quickOrderToCart');
const link = (path: string) => `https://${build.DEEP_LINK_HOST}${path}`;
const asked = (path: string) => requests.filter(({ url }) => url.endsWith(path));

beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  loadSharedTexts();
});

afterEach(async () => {
  backend.reset();
  requests.length = 0;
  quickOrderToCart.mockClear();
  await authService.cleanLocalStorage();
  removeUserHeaders();
});

const started = async (url: string | null = null) => {
  requests.length = 0;
  const app = startApp();
  app.dispatch(authActions.setDeepLinkUrl(url));
  await app.dispatch(authActions.initialLoading());
  await waitFor(() => expect(app.route()).not.toBe('InitialLoading'));
  return app;
};

/** As long as the app waits for what doesn't come. */
const openWithoutAnswer = async () => {
  jest.useFakeTimers();
  const app = startApp();
  const opening = app.dispatch(authActions.initialLoading());
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  await opening;
  return app;
};

describe('the app opens', () => {
  test('for a visitor with the first store’s menu, and is ready at once', async () => {
    const app = await started();
    expect([app.route(), app.auth().initialLoading]).toEqual(['Menu', false]);
    expect(asked('/users/me')).toHaveLength(0);
    expect(app.getState().delivery).toMatchObject({
      deliveryType: 'kz_delivery',
      selectedStore: { id: Number(build.STORE_ID), businessHours: { sunday: expect.any(Array) } },
    });
    expect(app.auth()).toMatchObject({ activeAddress: { textAddress: '' }, recentAddresses: [] });
  });

  test('though the store’s answer doesn’t come', async () => {
    jest.mocked(fetch).mockImplementationOnce(() => new Promise(() => undefined));
    const app = await openWithoutAnswer();
    expect(app.getState().delivery.selectedStore).toBeNull();
    expect(app.auth().initialLoading).toBe(false);
  });

  test('and keeps the store of a link, though that of the start comes later', async () => {
    let release = () => {};
    const released = new Promise<void>(resolve => {
      release = resolve;
    });
    jest.mocked(fetch).mockClear();
    jest.mocked(fetch).mockImplementationOnce(async (input, init) => {
      await released;
      return server.request(String(input), init);
    });
    const app = startApp();
    const settingUp = app.dispatch(deliveryActions.setUp());
    await waitFor(() => expect(fetch).toHaveBeenCalledTimes(1));
    await app.dispatch(deliveryActions.setStoreFromLinkParams('8'));
    release();
    await settingUp;
    const { selectedStore } = app.getState().delivery;
    expect([selectedStore?.id, app.auth().activeAddress.textAddress]).toEqual([
      8,
      selectedStore?.textAddress,
    ]);
  });

  test('for a customer who was signed in', async () => {
    await signInBefore('ana@mail.com');
    const app = await started();
    expect([app.route(), app.auth().currentUser?.id]).toEqual(['Menu', 501]);
    expect(app.auth().cards).toHaveLength(2);
    expect(unconfirmedPointsSelector(app.getState())).toBe(1200);
  });

  test('for a guest', async () => {
    const user = { name: 'Leo', email: 'leo3@mail.com', phone: '+56911111111' };
    const { headers } = await authService.createGuestUser({ user, address: {} });
    await authService.setGuestToken(String(headers?.['x-guest-token']));
    const app = await started();
    expect(app.auth().currentUser).toMatchObject({ guest: true, email: user.email });
  });

  test('with the sign-in when the customer can’t be loaded, whose session waits for another try', async () => {
    await signInBefore('ana@mail.com');
    backend.faults.add('cl', { method: 'GET', path: '/users/me', times: 1, answer: { status: 500 } });
    const app = await started();
    expect([app.route(), app.message()]).toEqual(['Login', expect.any(String)]);
    app.answer('onAcceptDialog');
    await waitFor(() => expect([app.route(), app.auth().currentUser?.id]).toEqual(['Menu', 501]));
  });

  test('in time though the customer’s record doesn’t come', async () => {
    await signInBefore('ana@mail.com');
    const network = jest.mocked(fetch);
    const connected = network.getMockImplementation();
    network.mockImplementation((input, init) =>
      String(input).endsWith('/users/me')
        ? new Promise(() => undefined)
        : Promise.resolve(server.request(String(input), init)),
    );
    const app = await openWithoutAnswer();
    network.mockImplementation(connected);
    expect([app.route(), app.message()]).toEqual(['Login', expect.any(String)]);
    expect(await authService.getTokens()).not.toBeNull();
  });

  test('without a backend, too', async () => {
    const network = jest.mocked(fetch);
    const connected = network.getMockImplementation();
    network.mockRejectedValue(new TypeError('Failed to fetch'));
    const app = await started();
    network.mockImplementation(connected);
    expect(app.route()).toBe('Menu');
  });
});

describe('a link to the quick order that opens the app', () => {
  test('waits until the customer and the menu are there', async () => {
    await signInBefore('ana@mail.com');
    const app = await started(link('/quickorder'));
    expect([app.route(), app.message()]).toEqual(['Menu', undefined]);
    expect(quickOrderToCart).not.toHaveBeenCalled();
    app.dispatch(authActions.setAppReady());
    expect(quickOrderToCart).toHaveBeenCalledWith(true);
    expect(app.auth().deepLinkUrl).toBeNull();
  });

  test('asks a visitor to sign in', async () => {
    const app = await started(link('/quickorder'));
    expect([app.route(), app.message()]).toEqual(['Login', authStrings.LOGGED_QUICK_ORDER()]);
  });
});

describe('while the app runs', () => {
  test.each<[string, object | undefined, number]>([
    ['/menu?store_id=8&promo_id=5', { storeId: '8', promoId: '5' }, 8],
    ['/menu?store_id=8&promo_id=..%2F5', { storeId: '8' }, 8],
    ['/menu?promoId=5', { promoId: '5' }, 7],
    ['/menu?store_id=..%2Fusers%2Fme&promo_id=5', { promoId: '5' }, 7],
    ['/menu?storeId=0&promoId=abc', undefined, 7],
    ['/order-builder/combo-familiar-25?utm=2024#3', { promoId: '25' }, 7],
    ['/order-builder/combo-familiar', undefined, 7],
  ])('the link %s asks the menu for %j', async (path, queryParams, storeId) => {
    const app = await started();
    const redirect = path.includes('order-builder')
      ? authActions.redirectFromDeepLinkToOffer
      : authActions.redirectFromDeepLink;
    app.dispatch(authActions.setDeepLinkUrl(link(path)));
    await app.dispatch(redirect({ redirect: true }));
    const { nav, delivery } = app.getState();
    const home = nav.routes[0]?.state?.routes[0];
    expect(home?.state?.routes[0]?.params?.queryParams).toEqual(queryParams);
    expect(delivery.selectedStore?.id).toBe(storeId);
  });

  test.each(['999', '-3'])('a link to the store %s, which isn’t there, says so', async id => {
    const app = await started();
    app.dispatch(authActions.setDeepLinkUrl(link(`/menu?store_id=${id}`)));
    await app.dispatch(authActions.redirectFromDeepLink({ redirect: true }));
    expect(app.message()).toBe(strings.STORE_DOES_NOT_EXIST());
  });

  test('a closed backend shows the maintenance screen, where nobody is sent on', async () => {
    const app = await started();
    app.dispatch(authActions.showMaintenance());
    await app.dispatch(authActions.redirectWithAddress(null));
    expect(app.route()).toBe('Maintenance');
  });
});
