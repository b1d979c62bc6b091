import { waitFor } from '@testing-library/react-native';
import { setClock } from '@utils/clock';
import { answerFromBackend } from '../../../test/backend';
import { askDirectory } from '../directory/askDirectory';
import { federatedSignIn } from '../directory/hostedSignIn';
import { removeUserHeaders } from '../http/clients';
import { mapData } from '../http/response';
import { apiSetup } from '../http/setup';
import { authService } from '.';
import { denormalizeCreateUser, denormalizeUpdateUser } from './normalisers';

const mockOpen = jest.fn<Promise<string | null>, [string]>();

jest.mock('@platform/signInBrowser', () => ({
  signInBrowser: { redirect: 'crustova://social', open: (url: string) => mockOpen(url) },
}));

const { app, backend, requests } = answerFromBackend();
const email = 'ana@mail.com';
const password = 'Clave123!';
const code = '123456';

/** Signs in as the app does: it identifies the customer first, and then starts the session. */
const signIn = async (secret = password, typed = email) => {
  const answer = await authService.login({ email: typed, password: secret });
  if (answer.ok) await authService.enter(answer.data);
  return mapData(answer, ({ user }) => user);
};

const refused = (name: string) => ({ ok: false, problem: { code: name } });

const lastHeader = (name: string) => requests.at(-1)?.headers.get(name);

beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  apiSetup({ onMaintenance: () => undefined, onSessionRenewed: () => undefined });
});

afterEach(async () => {
  backend.reset();
  setClock();
  await authService.cleanLocalStorage();
  removeUserHeaders();
});

test('a password lets the customer in, until they leave', async () => {
  expect(await signIn(password, 'Ana@Mail.com')).toMatchObject({ ok: true, data: { id: 501 } });
  expect(await authService.getTokens()).toMatchObject({ username: 'Ana@Mail.com' });
  expect(await authService.getUserAddresses()).toMatchObject({ ok: true });
  expect(lastHeader('x-user-email')).toBe(email);

  const tokens = await authService.getTokens();
  await authService.logout();
  removeUserHeaders();
  expect(await authService.isLogged()).toBe(false);
  expect(await authService.getUserAddresses()).toMatchObject({ status: 401 });
  if (!tokens) throw new Error('Ana had no tokens');
  await waitFor(async () => {
    expect(await askDirectory(pool => pool.refresh(tokens))).toMatchObject(refused('NotAuthorizedException'));
  });
});

test.each([
  [email, 'Clave123?', 'NotAuthorizedException'],
  ['nadie@mail.com', password, 'UserNotFoundException'],
  ['nuevo@mail.com', password, 'UserNotConfirmedException'],
  ['clave@mail.com', password, 'PasswordResetRequiredException'],
])('%s with %s is refused: %s', async (typed, secret, name) => {
  expect(await signIn(secret, typed)).toMatchObject(refused(name));
});

test('without a connection there is a code for that', async () => {
  const network = jest.mocked(fetch);
  const connected = network.getMockImplementation();
  network.mockRejectedValue(new TypeError('Failed to fetch'));
  expect(await signIn()).toMatchObject(refused('NetworkError'));
  network.mockImplementation(connected);
});

test('a directory that never answers counts as no connection, and holds no later attempt up', async () => {
  jest.useFakeTimers();
  const network = jest.mocked(fetch);
  const answering = network.getMockImplementation();
  network.mockImplementation(() => new Promise(() => undefined));
  const hanging = signIn();
  await jest.advanceTimersByTimeAsync(1000);
  network.mockImplementation(answering);
  const next = signIn(password, 'beto@mail.com');
  await jest.advanceTimersByTimeAsync(60_000);
  jest.useRealTimers();
  expect(await next).toMatchObject({ ok: true, data: { email: 'beto@mail.com' } });
  expect(await hanging).toMatchObject(refused('NetworkError'));
});

test('nobody is signed in whose record can’t be loaded', async () => {
  backend.faults.add('cl', { method: 'GET', path: '/users/me', times: 1, answer: { status: 500 } });
  expect(await signIn()).toMatchObject({ ok: false, problem: 'SERVER_ERROR' });
  expect(await authService.isLogged()).toBe(false);
  await authService.getUserInfo();
  expect(lastHeader('authorization')).toBeNull();
});

test('after an hour the session goes on with new tokens', async () => {
  await signIn();
  const first = await authService.getTokens();
  setClock(() => new Date(Date.now() + 3600 * 1000));
  expect(await authService.getUserInfo()).toMatchObject({ ok: true });
  const renewed = await authService.getTokens();
  expect(renewed).toMatchObject({ username: email, refreshToken: first?.refreshToken });
  expect(renewed?.idToken).not.toBe(first?.idToken);
  expect(lastHeader('authorization')).toBe(`Bearer ${renewed?.idToken}`);
});

test('a new customer confirms the e-mail with a code', async () => {
  const eva = { email: 'Eva@mail.com', name: 'Eva Soto', password, phone: '+56955556666', birthdate: '' };
  expect(await authService.signup(denormalizeCreateUser(eva))).toMatchObject({ ok: true });
  const username = 'eva@mail.com';
  expect(await authService.sendCode({ code: '000000', username })).toMatchObject(
    refused('CodeMismatchException'),
  );
  expect(await authService.resendEmail(username)).toMatchObject({ ok: true, data: expect.anything() });
  expect(await authService.sendCode({ code, username })).toMatchObject({ ok: true });
  expect(await signIn(password, username)).toMatchObject({ ok: true, data: { name: 'Eva Soto' } });
});

test('a forgotten password is replaced', async () => {
  expect(await authService.recoverPassword('nadie@mail.com')).toMatchObject(refused('UserNotFoundException'));
  expect(await authService.recoverPassword(email)).toMatchObject({ ok: true });
  expect(await authService.setNewPassword({ email, password: 'Nueva456?', code })).toMatchObject({
    ok: true,
  });
  expect(await signIn('Nueva456?')).toMatchObject({ ok: true });
});

/** Loses the answers to requests whose body contains this text. Returns the function that ends it. */
const loseAnswers = (text: string, times: number) => {
  const network = jest.mocked(fetch);
  const answer = network.getMockImplementation() as typeof fetch;
  let left = times;
  network.mockImplementation(async (input, init) => {
    const response = await answer(input, init);
    if (!String(init?.body).includes(text) || left === 0) return response;
    left -= 1;
    throw new TypeError('Failed to fetch');
  });
  return () => network.mockImplementation(answer);
};

// After one lost answer the directory's library asks again, and the code has been used.
test.each([1, Number.POSITIVE_INFINITY])(
  'a forgotten password is replaced, too, when %d answers get lost',
  async times => {
    await authService.recoverPassword(email);
    const connect = loseAnswers('ConfirmationCode', times);
    const replaced = await authService.setNewPassword({ email, password: 'Nueva456?', code });
    connect();
    expect(replaced).toMatchObject({ ok: true });
    expect(await signIn('Nueva456?')).toMatchObject({ ok: true });
  },
);

test('a wrong code replaces no password', async () => {
  await authService.recoverPassword(email);
  const attempt = { email, password: 'Nueva456?', code: '000000' };
  expect(await authService.setNewPassword(attempt)).toMatchObject(refused('CodeMismatchException'));
});

test('an account is created, too, when no answer says so', async () => {
  const eva = { email: 'eva@mail.com', name: 'Eva Soto', password, phone: '+56955556666' };
  const signUp = (typed: string) => authService.signup(denormalizeCreateUser({ ...eva, email: typed }));
  await signUp(eva.email);
  backend.faults.add('cl', { method: 'POST', path: '/users/sign_up', times: 2, answer: { status: 502 } });
  expect(await signUp(eva.email)).toMatchObject({ ok: true });
  expect(await signUp('otra@mail.com')).toMatchObject({ ok: false, status: 502 });
});

test('only whoever is signed in, and knows the password, changes it', async () => {
  const change = (oldPassword: string) =>
    authService.updatePassword({ oldPassword, newPassword: 'Nueva456?', userName: email });
  expect(await change(password)).toMatchObject(refused('NotAuthorizedException'));
  await signIn();
  expect(await change('Clave123?')).toMatchObject(refused('NotAuthorizedException'));
  expect(await change(password)).toEqual({ ok: true, data: true });
  expect(await signIn('Nueva456?')).toMatchObject({ ok: true });
});

test('a new phone number needs the password and a code', async () => {
  await signIn();
  const change = (secret: string) => {
    const profile = { phone: '+56900000001', email, password: secret };
    return authService.updateUser({
      values: denormalizeUpdateUser(profile),
      complementaryValues: profile,
    });
  };
  const before = requests.length;
  expect(await change('Clave123?')).toMatchObject(refused('NotAuthorizedException'));
  expect(requests.slice(before).some(({ method }) => method === 'PATCH')).toBe(false);
  expect(await change(password)).toMatchObject({ ok: true, data: { phone: '+56900000001' } });

  expect(await authService.resendEmailPhoneUpdate({ username: email, password })).toMatchObject({ ok: true });
  expect(await authService.sendCodePhoneUpdate({ username: email, code: '000000' })).toMatchObject(
    refused('CodeMismatchException'),
  );
  expect(await authService.sendCodePhoneUpdate({ username: email, code })).toMatchObject({ ok: true });
});

describe('the hosted page', () => {
  /** The customer's choices on the hosted sign-in page. */
  const choose = (choice: Record<string, string>) => async (url: string) => {
    const { pathname, searchParams } = new URL(url);
    const body = String(new URLSearchParams([...searchParams, ...Object.entries(choice)]));
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    return (await app.request(pathname, { method: 'POST', headers, body })).headers.get('location');
  };

  test('lets a customer in with another account', async () => {
    mockOpen.mockImplementation(choose({ email: 'sol@mail.com' }));
    const answer = await federatedSignIn('Google');
    if (!answer.ok || !answer.data) throw new Error('The page has brought no tokens');
    expect(await authService.socialLogin(answer.data)).toMatchObject({
      data: { user: { email: 'sol@mail.com' }, tokens: { username: 'sol@mail.com' } },
    });
  });

  test.each<[string, (url: string) => Promise<string | null>, object]>([
    ['is closed', async () => null, { ok: true, data: null }],
    ['is refused', choose({ cancel: 'true' }), refused('HostedSignInException')],
    [
      'answers another request',
      async () => 'crustova://social?code=stolen&state=other',
      refused('InvalidStateException'),
    ],
  ])('brings nobody in when it %s', async (_, open, answer) => {
    mockOpen.mockImplementation(open);
    const before = requests.length;
    expect(await federatedSignIn('Google')).toMatchObject(answer);
    expect(requests).toHaveLength(before);
  });
});
