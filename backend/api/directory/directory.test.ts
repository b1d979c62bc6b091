/*
 * Tests the user directory from outside, partly through the real Amplify library and partly with
 * direct calls of its operations. The library's requests go through a replaced fetch straight into
 * the app, so no server has to listen. Every test starts from the same accounts because the
 * backend is reset after each one. Together they cover sign-in, the limit on wrong codes, password
 * replacement and the end of sessions.
 */
import { Amplify } from 'aws-amplify';
import { fetchAuthSession, signIn, signOut } from 'aws-amplify/auth';
import { z } from 'zod';
import { startBackend } from '../../test/client';

const { app, backend, call, directory } = startBackend();

/**
 * A renewal contains no refresh token, so the default lets the same schema read both kinds of
 * answer.
 */
const tokens = z.object({ AccessToken: z.string(), RefreshToken: z.string().default('') });
const session = z.object({ AuthenticationResult: tokens });

const withPassword = (email: string, password: string) =>
  directory('InitiateAuth', {
    AuthFlow: 'USER_PASSWORD_AUTH',
    AuthParameters: { USERNAME: email, PASSWORD: password },
  });

beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The library knows by this that it runs on a phone. Elsewhere it looks around again after the tests have ended.
  Object.assign(globalThis, { navigator: { product: 'ReactNative' } });
  // The endpoint's host is never contacted, but its path matters: it leads to the directory of the
  // country pt.
  Amplify.configure({
    Auth: {
      Cognito: {
        userPoolId: 'us-east-1_Pt000001',
        userPoolClientId: 'crustova-pt',
        userPoolEndpoint: 'http://localhost/pt/directory/',
      },
    },
  });
  // Hands each request to the app in memory. It has to be in place before the first signIn, which
  // would otherwise use the network.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => app.request(String(input), init));
});

afterEach(() => backend.reset());

describe('a sign-in library', () => {
  // The library remembers who is signed in and refuses another signIn until signOut. This inner
  // hook runs before the outer reset, so the session still exists in the backend at that time.
  afterEach(() => signOut());

  test('gets in with the right password, and its token opens the customer’s data', async () => {
    await expect(signIn({ username: 'ana@mail.com', password: 'Clave123!' })).resolves.toMatchObject({
      isSignedIn: true,
    });
    const { tokens } = await fetchAuthSession();
    // Sends the ID token, not the access token, to an endpoint outside the directory. This shows
    // that the other services accept what the directory has signed.
    const me = await call('GET', '/users/me', undefined, {
      country: 'pt',
      headers: { authorization: `Bearer ${tokens?.idToken}` },
    });
    expect(me).toMatchObject({ status: 200, body: { id: 501, email: 'ana@mail.com', loyalty_level: 2 } });
  });

  // The first password differs from the right one only in its last character. The second case
  // fails earlier, when the account is looked up.
  test.each([
    ['ana@mail.com', 'Clave123?', 'NotAuthorizedException'],
    ['nadie@mail.com', 'Clave123!', 'UserNotFoundException'],
  ])('is refused: %s with %s', async (username, password, name) => {
    await expect(signIn({ username, password })).rejects.toMatchObject({ name });
  });

  // The backend answers both with an error, which the library turns into a next step instead of a
  // rejection. An unconfirmed account gets that far only with the right password, while a required
  // reset is reported before the password is compared.
  test.each([
    ['nuevo@mail.com', 'CONFIRM_SIGN_UP'],
    ['clave@mail.com', 'RESET_PASSWORD'],
  ])('is told what %s has to do first', async (username, signInStep) => {
    await expect(signIn({ username, password: 'Clave123!' })).resolves.toMatchObject({
      nextStep: { signInStep },
    });
  });
});

test('after five wrong codes, only a new code works', async () => {
  const confirm = (ConfirmationCode: string) =>
    directory('ConfirmSignUp', { Username: 'nuevo@mail.com', ConfirmationCode, ForceAliasCreation: true });
  for (let i = 0; i < 5; i++) {
    expect((await confirm('000000')).body).toMatchObject({ __type: 'CodeMismatchException' });
  }
  // The sixth wrong code is the first to get the other error. From then on even 123456, the right
  // one, is refused.
  expect((await confirm('000000')).body).toMatchObject({ __type: 'LimitExceededException' });
  expect((await confirm('123456')).body).toMatchObject({ __type: 'LimitExceededException' });

  await directory('ResendConfirmationCode', { Username: 'nuevo@mail.com' });
  // The digits are the same as in the refused try, so it was the account's tally that blocked them
  // and not the code. The body is empty because this operation returns nothing.
  expect(await confirm('123456')).toMatchObject({ status: 200, body: {} });
  expect(await withPassword('nuevo@mail.com', 'Clave123!')).toMatchObject({ status: 200 });
});

test('a forgotten password is replaced by a code that was asked for, once', async () => {
  const replace = (Password: string) =>
    directory('ConfirmForgotPassword', { Username: 'ana@mail.com', ConfirmationCode: '123456', Password });
  // The digits are right, but nobody has asked for a code yet, so there is nothing to redeem.
  expect((await replace('Nueva456?')).body).toMatchObject({ __type: 'CodeMismatchException' });

  const sent = await directory('ForgotPassword', { Username: 'ana@mail.com' });
  expect(sent.body).toMatchObject({ CodeDeliveryDetails: { Destination: 'a***@m***' } });
  // A weak password must not use up the code. The next line proves that by succeeding with the
  // same one.
  expect((await replace('corta')).body).toMatchObject({ __type: 'InvalidPasswordException' });
  expect(await replace('Nueva456?')).toMatchObject({ status: 200 });
  expect((await replace('Otra789!!')).body).toMatchObject({ __type: 'CodeMismatchException' });

  expect((await withPassword('ana@mail.com', 'Clave123!')).body).toMatchObject({
    __type: 'NotAuthorizedException',
  });
  expect(await withPassword('ana@mail.com', 'Nueva456?')).toMatchObject({ status: 200 });
});

describe('a session', () => {
  const start = async () => {
    const { body } = await withPassword('ana@mail.com', 'Clave123!');
    return session.parse(body).AuthenticationResult;
  };
  const renew = (RefreshToken: string) => directory('GetTokensFromRefreshToken', { RefreshToken });
  // Any operation that needs an access token would do to find out whether one still works. This
  // one needs only the token and a fixed attribute name.
  const present = (AccessToken: string) =>
    directory('GetUserAttributeVerificationCode', { AccessToken, AttributeName: 'phone_number' });
  const refused = { status: 400, body: { __type: 'NotAuthorizedException' } };

  test('is renewed without a new refresh token', async () => {
    const { RefreshToken } = await start();
    const { body } = await renew(RefreshToken);
    expect(body).toMatchObject({ AuthenticationResult: { IdToken: expect.any(String), ExpiresIn: 3600 } });
    expect(body).not.toHaveProperty('AuthenticationResult.RefreshToken');
  });

  test('ends when its token is revoked, and no other one does', async () => {
    // Two sessions of the same customer, so that the test can tell the end of one session from the
    // end of all.
    const [gone, other] = [await start(), await start()];
    const renewed = session.parse((await renew(gone.RefreshToken)).body);
    expect(await directory('RevokeToken', { Token: gone.RefreshToken })).toMatchObject({ status: 200 });

    expect(await renew(gone.RefreshToken)).toMatchObject(refused);
    expect(await present(gone.AccessToken)).toMatchObject(refused);
    // The renewed access token was issued for the same refresh token, so it has to end with it
    // although it was never revoked itself.
    expect(await present(renewed.AuthenticationResult.AccessToken)).toMatchObject(refused);
    expect(await renew(other.RefreshToken)).toMatchObject({ status: 200 });
    expect(await present(other.AccessToken)).toMatchObject({ status: 200 });
  });

  test('ends with all others of its customer', async () => {
    const [here, there] = [await start(), await start()];
    // Only the access token of one session is sent, yet the other session has to end as well.
    await directory('GlobalSignOut', { AccessToken: here.AccessToken });
    expect(await renew(there.RefreshToken)).toMatchObject(refused);
    expect(await present(there.AccessToken)).toMatchObject(refused);
  });
});
