import { build } from '@platform/build';
import { links } from '@platform/links';
import { authService } from '@services/auth';
import { menuItemToCartItem } from '@services/cart/menuLines';
import { removeUserHeaders } from '@services/http/clients';
import { waitFor } from '@testing-library/react-native';
import { strings as authStrings } from '@translations/auth';
import { strings } from '@translations/home';
import { strings as storeStrings } from '@translations/stores';
import { setClock } from '@utils/clock';
import { startApp } from '../../../../test/app';
import { answerFromBackend, signInBefore } from '../../../../test/backend';
import { startAtMenu } from '../../../../test/menu';
import { moveTo } from '../../../../test/moving';
import { loadSharedTexts } from '../../../../test/texts';
import { appReadyMiddleware } from '../../appReadyMiddleware';
import { cartActions } from '../../cart/actions';
import { deliveryActions } from '../../delivery/actions';
import { unconfirmedPointsSelector } from '../../loyalties/balance';
import { pushNotificationActions } from '../../pushNotifications/actions';
import { notificationReceived } from '../../pushNotifications/received';
import { authActions } from '../actions';

jest.mock('@platform/connection', () => ({ isOnline: async () => false }));

const { app: server, backend, requests } = answerFromBackend();
const link = (path: string) => `https://${build.DEEP_LINK_HOST}${path}`;
const asked = (path: string) => requests.filter(({ url }) => url.endsWith(path));

beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  loadSharedTexts();
});

afterEach(async () => {
  backend.reset();
  requests.length = 0;
  await authService.cleanLocalStorage();
  removeUserHeaders();
});

const started = async (path?: string) => {
  requests.length = 0;
  const app = startApp(undefined, appReadyMiddleware);
  if (path) app.dispatch(authActions.setDeepLinkUrl(link(path)));
  await app.dispatch(authActions.initialLoading());
  return app;
};

/** Lets the next request to this path fail. Later ones succeed. */
const failOnce = (path: string, status = 500) =>
  backend.faults.add('cl', { method: 'GET', path, times: 1, answer: { status } });

const tryAgain = async (app: Awaited<ReturnType<typeof started>>) => {
  app.answer('onAcceptDialog');
  await waitFor(() => expect(app.route()).not.toBe('InitialLoading'));
};

/** Opens the app with a backend that doesn't answer. */
const openWithoutAnswer = async (path?: string) => {
  jest.useFakeTimers();
  const app = startApp();
  if (path) app.dispatch(authActions.setDeepLinkUrl(link(path)));
  const opening = app.dispatch(authActions.initialLoading());
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();
  await opening;
  return app;
};

describe('the app opens', () => {
  test('and tells a visitor, too, that nobody delivers to the last address any more', async () => {
    await startApp('Menu').dispatch(moveTo(7, 'kz_delivery'));
    const body = { code: '1005', description: 'EXCLUSION_DELIVERY_ZONE' };
    backend.faults.add('cl', { method: 'GET', path: '/stores/delivery', answer: { status: 422, body } });
    const app = await started();
    await waitFor(() => expect(app.message()).toBe(storeStrings.DIRECTION_WRONG()));
    expect(app.auth().activeAddress.textAddress).toBeFalsy();
  });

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
    const app = startApp('Menu');
    const settingUp = app.dispatch(deliveryActions.setUp());
    await waitFor(() => expect(fetch).toHaveBeenCalledTimes(1));
    await app.dispatch(authActions.followLink(link('/menu?store_id=8')));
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
    await waitFor(() => expect(app.auth().cards).toHaveLength(2));
    expect(unconfirmedPointsSelector(app.getState())).toBe(1200);
  });

  test('for a customer whose token is refused, although the device’s clock says that it is valid', async () => {
    await signInBefore('ana@mail.com');
    backend.scene('cl').world.directory.secret = 'another secret';
    const app = await started();
    expect([app.route(), app.auth().currentUser?.id]).toEqual(['Menu', 501]);
  });

  test('and tells whose the device is, whose token may have come before the customer', async () => {
    await signInBefore('ana@mail.com');
    const app = startApp();
    app.dispatch(pushNotificationActions.register('T1'));
    await app.dispatch(authActions.initialLoading());
    await waitFor(() => expect(asked('/users/add_device_token')).toHaveLength(1));
  });

  test('for a guest', async () => {
    const user = { name: 'Leo', email: 'leo3@mail.com', phone: '+56911111111' };
    const { headers } = await authService.createGuestUser({ user, address: {} });
    await authService.setGuestToken(String(headers?.['x-guest-token']));
    const app = await started();
    expect(app.auth().currentUser).toMatchObject({ guest: true, email: user.email });
  });

  test('for a guest whom the backend has forgotten as for any visitor', async () => {
    await authService.setGuestToken('guest-of-yesterday');
    const app = await started();
    expect([app.route(), app.message(), app.auth().currentUser]).toEqual(['Menu', undefined, null]);
    expect(await authService.getGuestToken()).toBeNull();
  });

  test.each([500, 503])(
    'with another try, and another, while the customer can’t be loaded: %d',
    async status => {
      await signInBefore('ana@mail.com');
      failOnce('/users/me', status);
      const app = await started();
      failOnce('/users/me', status);
      await tryAgain(app);
      expect([app.route(), app.message()]).toEqual(['Login', expect.any(String)]);
      // Tapping a push message has the same effect.
      app.dispatch(notificationReceived({ id: '1', type: 'tracking', userInteraction: true }));
      await tryAgain(app);
      expect([app.route(), app.auth().currentUser?.id]).toEqual(['Menu', 501]);
    },
  );

  test.each([
    ['another try where the directory fails', { status: 500 }, expect.any(String)],
    [
      'the sign-in where it has ended the session',
      { status: 400, body: { __type: 'NotAuthorizedException' } },
      undefined,
    ],
    [
      'the sign-in where the account was deleted',
      { status: 400, body: { __type: 'UserNotFoundException' } },
      undefined,
    ],
  ])('after an hour with %s', async (_, answer, message) => {
    await signInBefore('ana@mail.com');
    setClock(() => new Date(Date.now() + 3_600_000));
    backend.faults.add('cl', { method: 'POST', path: '/directory/GetTokensFromRefreshToken', answer });
    const refusal = { status: 401, body: { code: 1021, description: 'INVALID_TOKEN' } };
    backend.faults.add('cl', { method: 'GET', path: '/users/me', answer: refusal });
    const app = await started();
    setClock();
    expect([app.route(), app.message()]).toEqual(['Login', message]);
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

describe('a link', () => {
  const atPromotion = { menuableId: undefined, menuableType: undefined, promoId: '31' };

  test('to the quick order waits for the customer and the store', async () => {
    await signInBefore('ana@mail.com');
    failOnce('/users/me');
    failOnce('/stores/*');
    const forget = jest.spyOn(links, 'forgetInitial').mockClear();
    const app = await started('/quickorder');
    expect(forget).not.toHaveBeenCalled();
    await tryAgain(app);
    await waitFor(() => expect(app.message()).toBe(strings.MY_TOP_ORDER_ADDED_ITEMS()));
    expect(forget).toHaveBeenCalled();
  });

  test('to the quick order asks a visitor to sign in', async () => {
    const app = await started('/quickorder');
    expect([app.route(), app.message()]).toEqual(['Login', authStrings.LOGGED_QUICK_ORDER()]);
  });

  test('to a promotion waits for the menu, though its store comes at another try', async () => {
    await signInBefore('ana@mail.com');
    failOnce('/stores/*');
    const app = await started('/menu?promo_id=31');
    expect([app.route(), app.auth().linkedItem]).toEqual(['Menu', atPromotion]);
  });

  test('to a store leads there until the app is closed', async () => {
    await signInBefore('ana@mail.com');
    const own = startApp('Menu');
    await own.dispatch(moveTo(7, 'kz_delivery'));
    const placeOf = ({ getState }: typeof own) => {
      const { delivery, auth } = getState();
      return [delivery.selectedStore?.id, delivery.deliveryType, auth.activeAddress.textAddress];
    };
    const app = await started('/menu?store_id=8&promo_id=31');
    expect(placeOf(app)).toEqual([8, 'in_store', app.getState().delivery.selectedStore?.textAddress]);
    expect(app.auth().linkedItem).toEqual(atPromotion);
    // A sign-in stores the choice, but not this one.
    await app.dispatch(deliveryActions.setUpForCustomer());
    expect(placeOf(await started())).toEqual(placeOf(own));
  });

  test('to a store isn’t followed again by a reloaded page, once another place was chosen', async () => {
    const forget = jest.spyOn(links, 'forgetInitial').mockClear();
    const app = startApp('Menu');
    await app.dispatch(authActions.followLink(link('/menu?store_id=8')));
    expect(forget).not.toHaveBeenCalled();
    await app.dispatch(moveTo(7, 'kz_delivery'));
    expect(forget).toHaveBeenCalled();
  });

  test('to a store that doesn’t exist is told once, though the page is loaded again', async () => {
    const forget = jest.spyOn(links, 'forgetInitial').mockClear();
    await startApp('Menu').dispatch(authActions.followLink(link('/menu?store_id=9999')));
    expect(forget).toHaveBeenCalled();
  });

  test('whose store arrives late doesn’t replace the one that was chosen meanwhile', async () => {
    const app = startApp('Menu');
    backend.faults.add('cl', { method: 'GET', path: '/stores/8', times: 1, delay_ms: 300 });
    const following = app.dispatch(authActions.followLink(link('/menu?store_id=8')));
    await app.dispatch(moveTo(7, 'kz_delivery'));
    await following;
    expect(app.getState().delivery.selectedStore?.id).toBe(7);
  });

  test('back to the customer’s own store restores the delivery, too', async () => {
    await signInBefore('ana@mail.com');
    const app = startApp('Menu');
    await app.dispatch(moveTo(7, 'kz_delivery'));
    const { textAddress } = app.auth().activeAddress;
    await app.dispatch(authActions.followLink(link('/menu?store_id=8')));
    await app.dispatch(authActions.followLink(link('/menu?store_id=7')));
    const { selectedStore, deliveryType } = app.getState().delivery;
    expect([selectedStore?.id, deliveryType, app.auth().activeAddress.textAddress]).toEqual([
      7,
      'kz_delivery',
      textAddress,
    ]);
  });

  test.each([
    ['another try, as the customer', 'onAcceptDialog', 501],
    ['no other try, as nobody', 'onRejectDialog', undefined],
  ] as const)('waits until the customer has chosen %s', async (_, answer, id) => {
    await signInBefore('ana@mail.com');
    failOnce('/users/me');
    const app = await started();
    const offer = app.message();
    await app.dispatch(authActions.followLink(link('/menu?store_id=8')));
    expect([app.message(), app.getState().delivery.selectedStore?.id]).toEqual([offer, 7]);
    app.answer(answer);
    await waitFor(() => expect(app.getState().delivery.selectedStore?.id).toBe(8));
    await waitFor(() => expect([app.route(), app.auth().currentUser?.id]).toEqual(['Menu', id]));
  });

  test('to a store whose menu doesn’t come says so', async () => {
    await signInBefore('ana@mail.com');
    const network = jest.mocked(fetch);
    const connected = network.getMockImplementation() ?? fetch;
    network.mockImplementation((input, init) =>
      String(input).includes('/prices') ? new Promise(() => undefined) : connected(input, init),
    );
    const app = await openWithoutAnswer('/menu?store_id=8');
    network.mockImplementation(connected);
    expect([app.route(), app.message()]).toEqual(['Menu', expect.stringContaining('Tiempo de espera')]);
  });

  test.each([
    ['the store that delivers to the customer changes nothing', 7, undefined],
    ['a kitchen without a counter is refused', 12, strings.STORE_DOES_NOT_EXIST],
  ])('to %s', async (_, id, text) => {
    const message = text?.();
    await signInBefore('ana@mail.com');
    await startApp('Menu').dispatch(moveTo(7, 'kz_delivery'));
    const own = await started();
    const placeOf = ({ getState, auth }: typeof own) => {
      const { selectedStore, deliveryType } = getState().delivery;
      return [selectedStore?.id, deliveryType, auth().activeAddress.textAddress];
    };
    const app = await started(`/menu?store_id=${id}`);
    await own.dispatch(authActions.followLink(link(`/menu?store_id=${id}`)));
    expect([placeOf(app), app.message()]).toEqual([[7, 'kz_delivery', 'Av. Principal 100'], message]);
    expect([placeOf(own), own.message()]).toEqual([placeOf(app), message]);
  });

  test.each([
    ['/menu?promoId=5', { promoId: '5' }],
    ['/menu?storeId=7&promo_id=..%2F5', {}],
    ['/menu?storeId=0&promoId=abc', null],
    ['/order-builder/combo-familiar-25?utm=2024#3', { promoId: '25' }],
    ['/order-builder/combo-familiar', null],
  ])('that comes while the app runs, %s, leads to %j', async (path, item) => {
    const app = await started();
    await app.dispatch(authActions.followLink(link(path)));
    expect([app.auth().linkedItem, app.message()]).toEqual([item, undefined]);
  });

  test.each(['999', '-3', '..%2Fusers%2Fme', 'abc'])(
    'to a store %s, which isn’t there, says so',
    async id => {
      const app = await started();
      await app.dispatch(authActions.followLink(link(`/menu?store_id=${id}&promo_id=5`)));
      expect([app.auth().linkedItem, app.message()]).toEqual([null, strings.STORE_DOES_NOT_EXIST()]);
    },
  );

  test('to no store at all doesn’t keep a customer out', async () => {
    await signInBefore('ana@mail.com');
    const app = await started('/menu?store_id[toString]=7');
    expect([app.route(), app.message()]).toEqual(['Menu', strings.STORE_DOES_NOT_EXIST()]);
  });

  test('to a store that lacks something of the cart says so before it leads there', async () => {
    const app = await startAtMenu();
    const [dish] = app.getState().menu.menuList.filter(({ variants }) => !variants);
    if (!dish) throw new Error('Nothing is sold');
    await app.dispatch(cartActions.addCartItem(menuItemToCartItem(dish)));
    backend.faults.add('cl', { method: 'GET', path: '/prices', answer: { status: 200, body: [] } });
    await app.dispatch(authActions.followLink(link('/menu?store_id=8')));
    const storeId = () => app.getState().delivery.selectedStore?.id;
    expect([storeId(), app.content().missingItems]).toEqual([
      7,
      [expect.objectContaining({ name: dish.menuable.name })],
    ]);
    app.answer('onAccept');
    await waitFor(() => expect(storeId()).toBe(8));
    expect(app.getState().cart.prices.items).toEqual([]);
  });
});

test('a closed backend shows the maintenance screen, where nobody is sent on', async () => {
  const app = await started();
  app.dispatch(authActions.showMaintenance());
  await app.dispatch(authActions.redirectWithAddress(null));
  expect(app.route()).toBe('Maintenance');
});
