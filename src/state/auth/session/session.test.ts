import { deviceStorage } from '@platform/storage';
import { authService } from '@services/auth';
import { api, removeUserHeaders } from '@services/http/clients';
import { apiSetup } from '@services/http/setup';
import { pushNotificationService } from '@services/pushNotifications';
import { waitFor } from '@testing-library/react-native';
import { strings } from '@translations/home';
import { setClock } from '@utils/clock';
import { startApp } from '../../../../test/app';
import { answerFromBackend } from '../../../../test/backend';
import { loadSharedTexts } from '../../../../test/texts';
import { accountDialogs } from '../../auth/session/dialogs';
import { cartActions } from '../../cart/actions';
import { dialogActions } from '../../dialog/actions';
import { back, navigate } from '../../nav/actions';
import * as orderFlow from '../../order/confirmOrder';
import { authActions } from '../actions';

const { backend, requests } = answerFromBackend();
// The order itself waits for some seconds, longer than any test here.
const confirmOrder = jest.spyOn(orderFlow, 'confirmOrder').mockReturnValue(async () => undefined);

const requestsTo = (path: string) => requests.filter(({ url }) => url.endsWith(path));
const sentHeader = async (name: string) => {
  await api.get('/core_settings');
  return requests.at(-1)?.headers.get(name);
};

beforeAll(() => {
  loadSharedTexts();
  apiSetup({ onMaintenance: () => undefined, onSessionRenewed: () => undefined });
});

afterEach(async () => {
  backend.reset();
  requests.length = 0;
  confirmOrder.mockClear();
  await authService.cleanLocalStorage();
  removeUserHeaders();
});

const signedIn = async (email: string) => {
  const app = startApp('Login');
  await app.dispatch(authActions.login({ email, password: 'Clave123!' }));
  expect(app.auth().currentUser).not.toBeNull();
  return app;
};

/** Requests the current customer's record. Returns the function that lets the answer arrive. */
const loadLate = async (app: ReturnType<typeof startApp>) => {
  const answer = await authService.getUserInfo();
  let arrive = () => {};
  const late = new Promise<typeof answer>(resolve => {
    arrive = () => resolve(answer);
  });
  jest.spyOn(authService, 'getUserInfo').mockReturnValueOnce(late);
  const loading = app.dispatch(authActions.getUserInfo());
  return () => {
    arrive();
    return loading;
  };
};

describe('signing out', () => {
  test('shows the sign-in at once, and forgets the customer when the device has', async () => {
    const app = await signedIn('ana@mail.com');
    await pushNotificationService.setDeviceId('T1');
    const done = app.dispatch(authActions.logout());
    expect([app.route(), app.indexOf('@@AUTH/LOGOUT')]).toEqual(['Login', -1]);
    await done;
    expect(app.auth()).toMatchObject({ currentUser: null, cards: [], initialLoading: true });
    expect([await authService.getTokens(), await sentHeader('authorization')]).toEqual([null, null]);
    expect(requestsTo('/users/delete_device_token')[0]?.headers.get('authorization')).toMatch(/^Bearer /);
  });

  test('takes the device from the account, also after an hour without a request', async () => {
    const app = await signedIn('ana@mail.com');
    await pushNotificationService.setDeviceId('T1');
    const old = await authService.getTokens();
    setClock(() => new Date(Date.now() + 3600 * 1000));
    await app.dispatch(authActions.logout());
    setClock();
    await waitFor(() => expect(requestsTo('/users/delete_device_token')).toHaveLength(1));
    const sent = requestsTo('/users/delete_device_token')[0]?.headers.get('authorization');
    expect(sent).toMatch(/^Bearer /);
    expect(sent).not.toBe(`Bearer ${old?.idToken}`);
    expect(await authService.getTokens()).toBeNull();
  });

  test('keeps out what is still being loaded about the customer', async () => {
    const app = await signedIn('ana@mail.com');
    const arrive = await loadLate(app);
    await app.dispatch(authActions.logout());
    await arrive();
    expect(app.auth()).toMatchObject({ currentUser: null, currentUserLoading: false });
  });

  test('succeeds on a device that can’t forget everything', async () => {
    const app = await signedIn('beto@mail.com');
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    const remove = jest.spyOn(deviceStorage, 'remove').mockRejectedValue(new Error('The disk is full'));
    await app.dispatch(authActions.logout());
    remove.mockRestore();
    warn.mockRestore();
    expect(app.auth().currentUser).toBeNull();
  });

  test('comes with the deletion of the account, which leaves no addresses; its failure is told afterwards', async () => {
    const app = await signedIn('beto@mail.com');
    const id = app.auth().currentUser?.id ?? 0;
    await authService.updateRecentAddresses({ textAddress: 'Calle 1', latitude: 1, longitude: 1 }, id);
    const answer = { status: 422, body: { error: { message: 'El email no es válido' } } };
    backend.faults.add('cl', { method: 'POST', path: '/contact/requests.json', answer });
    await app.dispatch(authActions.deleteAccount());
    expect([app.auth().currentUser, app.message()]).toEqual([null, 'El email no es válido']);
    expect((await authService.getRecentAddresses())?.[id]).toBeUndefined();
  });
});

describe('a guest', () => {
  const leo = { name: 'Leo Díaz', email: 'Leo2@mail.com', phone: '+56911111111' };
  const order = (guestInfo: typeof leo & { companyId?: number }) =>
    authActions.confirmDataGuestUser({ guestInfo, address: {} });

  const ordering = async () => {
    const app = startApp('Cart');
    app.dispatch(navigate({ routeName: 'GuestInformation' }));
    await app.dispatch(order(leo));
    return app;
  };

  test('is made for an order, which goes on at once', async () => {
    const app = await ordering();
    expect(app.route()).toBe('Cart');
    expect(app.auth().currentUser).toMatchObject({ guest: true, email: leo.email, phone: leo.phone });
    expect(confirmOrder).toHaveBeenCalledWith({ ...leo, guestUser: leo }, expect.any(Number));
    expect(await sentHeader('authorization')).toBe(`Bearer ${await authService.getGuestToken()}`);
  });

  test('who corrects the phone stays the same guest', async () => {
    const app = await ordering();
    const guest = app.auth().currentUser;
    await app.dispatch(order({ ...leo, phone: '+56922222222' }));
    expect(app.auth().currentUser).toMatchObject({ id: guest?.id, phone: '+56922222222' });
    expect(confirmOrder).toHaveBeenCalledTimes(2);
    await app.dispatch(authActions.getUserInfo());
    expect(app.auth().currentUser?.phone).toBe('+56922222222');
  });

  test('who corrects the e-mail is another one, without the former one’s company', async () => {
    const app = await ordering();
    app.dispatch(cartActions.setBillCompany(7));
    app.dispatch(navigate({ routeName: 'GuestInformation' }));
    await app.dispatch(order({ ...leo, email: 'leo3@mail.com', companyId: 7 }));
    expect(app.auth().currentUser).toMatchObject({ email: 'leo3@mail.com' });
    expect([app.route(), app.getState().cart.billCompany]).toEqual(['Cart', null]);
    expect(confirmOrder).toHaveBeenCalledTimes(1);
  });

  test('with a customer’s e-mail may sign in, and comes back to the cart', async () => {
    const app = await ordering();
    await app.dispatch(order({ ...leo, email: 'beto@mail.com' }));
    expect(confirmOrder).toHaveBeenCalledTimes(1);
    app.answer('onAcceptDialog');
    expect(app.route()).toBe('Login');
    await waitFor(() => expect(app.auth().redirectGuestUser).not.toBeNull());
    await app.dispatch(authActions.login({ email: 'beto@mail.com', password: 'Clave123!' }));
    expect([app.route(), app.auth().redirectGuestUser]).toEqual(['Cart', null]);
  });

  test('who has signed in isn’t taken for the guest again by a late answer', async () => {
    const app = await ordering();
    const arrive = await loadLate(app);
    await app.dispatch(authActions.login({ email: 'beto@mail.com', password: 'Clave123!' }));
    await arrive();
    expect(app.auth().currentUser?.email).toBe('beto@mail.com');
  });

  test('keeps the order to themselves when they close the form before the answer', async () => {
    const app = startApp('Cart');
    app.dispatch(navigate({ routeName: 'GuestInformation' }));
    const sent = app.dispatch(order(leo));
    app.dispatch(back());
    await sent;
    expect(confirmOrder).not.toHaveBeenCalled();
    expect([app.route(), app.auth().currentUserLoading]).toEqual(['Cart', false]);
  });

  const password = 'Clave123!';
  test.each<[string, (app: ReturnType<typeof startApp>) => Promise<unknown> | unknown]>([
    ['looking at the sign-in', () => undefined],
    ['a wrong password', app => app.dispatch(authActions.login({ email: 'beto@mail.com', password: 'no' }))],
    [
      'leaving while a sign-in runs',
      app => {
        const signIn = app.dispatch(authActions.login({ email: 'beto@mail.com', password }));
        app.dispatch(back());
        return signIn;
      },
    ],
    [
      'a code that was accepted, and a sign-in that failed',
      async app => {
        backend.faults.add('cl', { method: 'GET', path: '/users/me', answer: { status: 500 } });
        const eva = { email: 'eva@mail.com', password };
        await app.dispatch(authActions.signUp({ ...eva, name: 'Eva Soto', phone: '+56955556666' }));
        await app.dispatch(authActions.sendVerificationCode('123456', eva));
        await waitFor(() => expect(app.auth().currentUserError).not.toBeNull());
      },
    ],
    ['giving a customer’s e-mail', app => app.dispatch(order({ ...leo, email: 'beto@mail.com' }))],
  ])('orders on as before after %s', async (_, attempt) => {
    const app = await ordering();
    app.dispatch(authActions.loginFromGuest(() => undefined));
    await attempt(app);
    expect(await sentHeader('authorization')).toBe(`Bearer ${await authService.getGuestToken()}`);
    expect(await sentHeader('x-user-email')).toBe(leo.email);
    expect(app.auth().currentUser).toMatchObject({ email: leo.email });
  });

  test('who leaves the sign-in goes nowhere after a later one', async () => {
    const app = await ordering();
    app.dispatch(authActions.loginFromGuest(() => undefined));
    app.dispatch(back());
    app.dispatch(authActions.resumeGuest());
    expect(app.auth().redirectGuestUser).toBeNull();
  });

  test('who can’t be made is told why', async () => {
    backend.faults.add('cl', { method: 'POST', path: '/users', answer: { status: 500 } });
    const app = await ordering();
    expect([app.route(), app.auth().currentUser]).toEqual(['GuestInformation', null]);
    expect(app.message()).toBe(strings.E9002());
  });
});

test('the first button of the question about deleting the account keeps it', async () => {
  const app = await signedIn('beto@mail.com');
  app.dispatch(dialogActions.showDialog(accountDialogs.deleteAccount()));
  app.answer('onAcceptDialog');
  expect(app.auth().currentUser).not.toBeNull();
  app.answer('onRejectDialog');
  await waitFor(() => expect(app.auth().currentUser).toBeNull());
});
