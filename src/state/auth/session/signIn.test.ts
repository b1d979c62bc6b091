import { build } from '@platform/build';
import { authService } from '@services/auth';
import { removeUserHeaders } from '@services/http/clients';
import { waitFor } from '@testing-library/react-native';
import { strings } from '@translations/home';
import { startApp } from '../../../../test/app';
import { answerFromBackend, signInBefore } from '../../../../test/backend';
import { holdAnswers } from '../../../../test/holdAnswers';
import { moveTo } from '../../../../test/moving';
import { sampleLine } from '../../../../test/samples';
import { loadSharedTexts } from '../../../../test/texts';
import { appReadyMiddleware } from '../../appReadyMiddleware';
import { cartActions } from '../../cart/actions';
import { getCatalogue } from '../../menu/catalogue';
import { back, navigate, navTypes } from '../../nav/actions';
import { resetToHome, resetToLogin } from '../../nav/resets';
import { authActions } from '../actions';

const { backend, requests } = answerFromBackend();
const password = 'Clave123!';

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  requests.length = 0;
  await authService.cleanLocalStorage();
  removeUserHeaders();
});

const signIn = async (email: string, secret = password) => {
  const app = startApp('Login');
  app.dispatch(authActions.loginOnboarding({ email, password: secret }));
  await waitFor(() => {
    const { onboardingUserLoading, currentUserLoading } = app.auth();
    expect([onboardingUserLoading, currentUserLoading]).toEqual([false, false]);
  });
  return app;
};

describe('a password', () => {
  test('opens the menu, and only then counts as a sign-in', async () => {
    const app = await signIn('Beto@Mail.com');
    expect(app.route()).toBe('Menu');
    expect(app.auth().currentUser).toMatchObject({
      email: 'beto@mail.com',
      method: 'KZ',
      socialLogin: false,
    });
    expect(app.indexOf(navTypes.RESET)).toBeLessThan(app.indexOf('@@AUTH/LOGIN_SUCCESS'));
  });

  test('lets a customer confirm an address that this device doesn’t know', async () => {
    const app = await signIn('ana@mail.com');
    const path = [0, 1, 2, 3].map(steps => {
      if (steps > 0) app.dispatch(back());
      return app.route();
    });
    expect(path).toEqual(['PickUpOrDelivery', 'FixLocation', 'EnterAddress', 'Login']);
    expect(app.auth().loginAddress).toMatchObject({ latitude: expect.any(Number) });
    await waitFor(() => expect(app.auth().cards).toHaveLength(2));
  });

  test('that is wrong leaves everything as it is', async () => {
    const app = await signIn('ana@mail.com', 'Clave123?');
    expect(app.route()).toBe('Login');
    expect(app.auth()).toMatchObject({
      currentUser: null,
      currentUserError: { code: 'NotAuthorizedException' },
    });
  });

  test('of an account without its code leads to the code, which is sent anew', async () => {
    const app = await signIn('Nuevo@mail.com');
    expect(app.route()).toBe('CodeVerification');
    await waitFor(() => expect(app.auth().resendEmail).not.toBeNull());
  });

  test('isn’t tried when the check for a former account fails', async () => {
    backend.faults.add('cl', { method: 'GET', path: '/legacy_users/*', answer: { status: 500 } });
    const app = await signIn('ana@mail.com');
    expect(app.auth()).toMatchObject({ onboardingUserError: 'SERVER_ERROR', currentUser: null });
    expect(app.indexOf('@@AUTH/LOGIN')).toBe(-1);
  });

  test('of a former account isn’t tried either: the customer signs up anew', async () => {
    const app = await signIn('Antiguo@mail.com');
    expect(app.indexOf('@@AUTH/LOGIN')).toBe(-1);
    app.answer('onAcceptDialog');
    expect(app.route()).toBe('SignUp');
  });
});

describe('a provider', () => {
  const tokensOfAna = async () => {
    const answer = await authService.login({ email: 'ana@mail.com', password });
    if (!answer.ok) throw new Error('Ana can’t sign in');
    return answer.data.tokens;
  };

  test('lets a customer in, whom the device remembers once', async () => {
    const tokens = await tokensOfAna();
    const app = startApp('Login');
    await app.dispatch(authActions.socialLogin(tokens, 'Google'));
    await app.dispatch(authActions.socialLogin(tokens, 'Google'));
    expect(app.auth().currentUser).toMatchObject({ method: 'Google', socialLogin: true });
    expect(await authService.getSocialLogin()).toEqual([501]);
  });

  test('is told about when the customer can’t be loaded', async () => {
    const tokens = await tokensOfAna();
    backend.faults.add('cl', { method: 'GET', path: '/users/me', answer: { status: 500 } });
    const app = startApp('Login');
    await app.dispatch(authActions.socialLogin(tokens, 'Google'));
    expect([app.route(), app.message()]).toEqual(['Login', strings.SOCIAL_LOGIN_ERROR()]);
  });
});

describe('signing in', () => {
  test.each([
    ['the former system', '/legacy_users', 'ana@mail.com'],
    ['the former system, which knows the customer', '/legacy_users', 'antiguo@mail.com'],
    ['the directory', '/directory/', 'ana@mail.com'],
    ['the directory, which waits for a code', '/directory/', 'nuevo@mail.com'],
    ['the backend', '/users/me', 'ana@mail.com'],
  ])('changes nothing for who closes the screen before the answer of %s', async (_, address, email) => {
    const app = startApp('Cart');
    app.dispatch(navigate({ routeName: 'Login' }));
    const answered = jest.mocked(fetch).getMockImplementation() ?? fetch;
    jest.mocked(fetch).mockImplementation((input, init) => {
      if (String(input).includes(address) && app.route() === 'Login') app.dispatch(back());
      return answered(input, init);
    });
    app.dispatch(authActions.loginOnboarding({ email, password }));
    await waitFor(() => {
      const { onboardingUserLoading, currentUserLoading } = app.auth();
      expect([app.route(), onboardingUserLoading, currentUserLoading]).toEqual(['Cart', false, false]);
    });
    jest.mocked(fetch).mockImplementation(answered);
    expect([app.route(), app.message(), app.auth().currentUser]).toEqual(['Cart', undefined, null]);
    expect(await authService.getTokens()).toBeNull();
  });

  test('after somebody else finds nothing of theirs', async () => {
    const app = await signIn('ana@mail.com');
    await app.dispatch(authActions.getUserAddresses());
    await app.dispatch(authActions.getCoupons());
    app.dispatch(resetToLogin());
    await app.dispatch(authActions.login({ email: 'beto@mail.com', password }));
    await waitFor(() => expect(app.auth().cardsLoading).toBe(false));
    expect(app.auth()).toMatchObject({
      currentUser: { email: 'beto@mail.com' },
      addresses: [],
      coupons: null,
      cards: [],
      activeAddress: { textAddress: '' },
    });
  });

  test('after somebody has signed out doesn’t send orders to their door', async () => {
    const app = await signIn('beto@mail.com');
    await app.dispatch(moveTo(8, 'kz_delivery'));
    await app.dispatch(authActions.logout());
    await app.dispatch(authActions.login({ email: 'beto@mail.com', password }));
    expect(app.auth().activeAddress.textAddress).toBe('');
    expect(app.getState().delivery.selectedStore?.id).toBe(Number(build.STORE_ID));
  });

  test.each([
    ['somebody else doesn’t send orders to their door', 'beto@mail.com', ''],
    ['the same customer finds the address again', 'Ana@mail.com', 'Av. Principal 100'],
  ])('after a session that has ended, %s', async (_, email, address) => {
    await signInBefore('ana@mail.com');
    await startApp('Menu').dispatch(moveTo(7, 'kz_delivery'));
    const refusal = { status: 401, body: { code: 1021, description: 'INVALID_TOKEN' } };
    backend.faults.add('cl', { method: 'GET', path: '/users/me', times: 2, answer: refusal });
    const app = startApp();
    await app.dispatch(authActions.initialLoading());
    expect(app.route()).toBe('Login');
    await app.dispatch(authActions.login({ email, password }));
    expect([app.route(), app.auth().activeAddress.textAddress]).toEqual(['Menu', address]);
  });

  test('keeps the cart of a visitor who went on after a session had ended, and opened the app again', async () => {
    await signInBefore('ana@mail.com');
    const refusal = { status: 401, body: { code: 1021, description: 'INVALID_TOKEN' } };
    backend.faults.add('cl', { method: 'GET', path: '/users/me', times: 2, answer: refusal });
    const before = startApp(undefined, appReadyMiddleware);
    await before.dispatch(authActions.initialLoading());
    await before.dispatch(moveTo(7, 'kz_delivery'));
    before.dispatch(resetToHome());
    await before.dispatch(getCatalogue());
    await before.dispatch(cartActions.replaceCartItems([sampleLine({ menuableId: 6102 })]));
    const app = startApp();
    await app.dispatch(authActions.initialLoading());
    await app.dispatch(cartActions.getStoredCart());
    await app.dispatch(authActions.login({ email: 'beto@mail.com', password }));
    expect(app.getState().cart.prices.items).toHaveLength(1);
  });

  test('doesn’t wait for a guest’s record that is still on its way', async () => {
    const { arrive } = holdAnswers(/\/users$/);
    const app = startApp('Cart');
    app.dispatch(navigate({ routeName: 'GuestInformation' }));
    const guestInfo = { name: 'Leo Díaz', email: 'leo2@mail.com', phone: '+56911111111' };
    app.dispatch(authActions.confirmDataGuestUser({ guestInfo, address: {} }));
    app.dispatch(navigate({ routeName: 'Login' }));
    await app.dispatch(authActions.login({ email: 'beto@mail.com', password }));
    expect(app.auth().currentUser?.email).toBe('beto@mail.com');
    arrive();
  });

  test('keeps the store and the address that a visitor has chosen', async () => {
    const app = startApp('Login');
    await app.dispatch(moveTo(8, 'in_store'));
    app.dispatch(resetToLogin());
    const chosen = app.auth().activeAddress;
    await app.dispatch(authActions.login({ email: 'beto@mail.com', password }));
    expect(app.getState().delivery).toMatchObject({ selectedStore: { id: 8 }, deliveryType: 'in_store' });
    expect(app.auth().activeAddress).toEqual(chosen);
  });
});

test('a confirmed sign-up signs in, and shows the order that it came from', async () => {
  const app = startApp('GuestPasswordInput');
  const eva = { email: 'Eva@mail.com', name: 'Eva Soto', password, phone: '+56955556666' };
  await app.dispatch(authActions.signUp(eva, true));
  expect(app.route()).toBe('CodeVerification');
  const userData = { email: 'eva@mail.com', password };
  await app.dispatch(authActions.sendVerificationCode('000000', userData, { goToCurrentOrder: true }));
  expect(app.auth().verificationError).toMatchObject({ code: 'CodeMismatchException' });
  app.dispatch(authActions.sendVerificationCode('123456', userData, { goToCurrentOrder: true }));
  await waitFor(() => expect(app.auth().currentUser?.email).toBe('eva@mail.com'));
  expect(app.route()).toBe('ActiveOrders');
});

test('an account that is confirmed already needs no code again', async () => {
  const app = startApp('CodeVerification');
  // The answer to an earlier code was lost.
  await app.dispatch(authActions.sendVerificationCode('123456', { email: 'ana@mail.com', password }));
  await waitFor(() => expect(app.auth().currentUser?.email).toBe('ana@mail.com'));
});

test.each([
  ['a known e-mail', { email: 'ana@mail.com', phone: '+56955556667' }, strings.USERNAME_EXISTS],
  ['a known phone', { email: 'eva2@mail.com', phone: '+56912345678' }, strings.PHONE_EXISTS],
])('after an order, a sign-up with %s is told why it failed', async (_, given, message) => {
  const app = startApp('GuestPasswordInput');
  await app.dispatch(authActions.signUp({ name: 'Eva Soto', password, ...given }, true));
  expect(app.message()).toBe(message());
  expect(app.auth().registeredUserLoading).toBe(false);
});

test('after an order, a sign-up that fails can be tried again', async () => {
  const app = startApp('GuestPasswordInput');
  backend.faults.add('cl', { method: 'POST', path: '/users/sign_up', times: 1, answer: { status: 500 } });
  const iris = { email: 'iris@mail.com', name: 'Iris Soto', password, phone: '+56955556668' };
  await app.dispatch(authActions.signUp(iris, true));
  expect(app.message()).toBe(strings.DEFAULT_REGISTER_ERROR());
  app.answer('onAcceptDialog');
  await waitFor(() => expect(app.route()).toBe('CodeVerification'));
});
