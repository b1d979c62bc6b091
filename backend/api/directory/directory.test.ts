import { Amplify } from 'aws-amplify';
import { fetchAuthSession, signIn, signOut } from 'aws-amplify/auth';
import { startBackend } from '../../test/client';

const { app, backend, call, directory } = startBackend();

const withPassword = (email: string, password: string) =>
  directory('InitiateAuth', {
    AuthFlow: 'USER_PASSWORD_AUTH',
    AuthParameters: { USERNAME: email, PASSWORD: password },
  });

beforeAll(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  Amplify.configure({
    Auth: {
      Cognito: {
        userPoolId: 'us-east-1_Pt000001',
        userPoolClientId: 'crustova-pt',
        userPoolEndpoint: 'http://localhost/pt/directory/',
      },
    },
  });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => app.request(String(input), init));
});

afterEach(() => backend.reset());

describe('a sign-in library', () => {
  afterEach(() => signOut());

  test('gets in with the right password, and its token opens the customer’s data', async () => {
    await expect(signIn({ username: 'ana@mail.com', password: 'Clave123!' })).resolves.toMatchObject({
      isSignedIn: true,
    });
    const { tokens } = await fetchAuthSession();
    const me = await call('GET', '/users/me', undefined, {
      country: 'pt',
      headers: { authorization: `Bearer ${tokens?.idToken}` },
    });
    expect(me).toMatchObject({ status: 200, body: { id: 501, email: 'ana@mail.com', loyalty_level: 2 } });
  });

  test.each([
    ['ana@mail.com', 'Clave123?', 'NotAuthorizedException'],
    ['nadie@mail.com', 'Clave123!', 'UserNotFoundException'],
  ])('is refused: %s with %s', async (username, password, name) => {
    await expect(signIn({ username, password })).rejects.toMatchObject({ name });
  });

  test.each([
    ['nuevo@mail.com', 'CONFIRM_SIGN_UP'],
    ['clave@mail.com', 'RESET_PASSWORD'],
  ])('is told what %s has to do first', async (username, signInStep) => {
    await expect(signIn({ username, password: 'Clave123!' })).resolves.toMatchObject({
      nextStep: { signInStep },
    });
  });
});

test('five wrong codes are borne, then only a new code helps', async () => {
  const confirm = (ConfirmationCode: string) =>
    directory('ConfirmSignUp', { Username: 'nuevo@mail.com', ConfirmationCode, ForceAliasCreation: true });
  for (let i = 0; i < 5; i++) {
    expect((await confirm('000000')).body).toMatchObject({ __type: 'CodeMismatchException' });
  }
  expect((await confirm('000000')).body).toMatchObject({ __type: 'LimitExceededException' });
  expect((await confirm('123456')).body).toMatchObject({ __type: 'LimitExceededException' });

  await directory('ResendConfirmationCode', { Username: 'nuevo@mail.com' });
  expect(await confirm('123456')).toMatchObject({ status: 200, body: {} });
  expect(await withPassword('nuevo@mail.com', 'Clave123!')).toMatchObject({ status: 200 });
});

test('a forgotten password is replaced by a code that was asked for, once', async () => {
  const replace = (Password: string) =>
    directory('ConfirmForgotPassword', { Username: 'ana@mail.com', ConfirmationCode: '123456', Password });
  expect((await replace('Nueva456?')).body).toMatchObject({ __type: 'CodeMismatchException' });

  const sent = await directory('ForgotPassword', { Username: 'ana@mail.com' });
  expect(sent.body).toMatchObject({ CodeDeliveryDetails: { Destination: 'a***@m***' } });
  expect((await replace('corta')).body).toMatchObject({ __type: 'InvalidPasswordException' });
  expect(await replace('Nueva456?')).toMatchObject({ status: 200 });
  expect((await replace('Otra789!!')).body).toMatchObject({ __type: 'CodeMismatchException' });

  expect((await withPassword('ana@mail.com', 'Clave123!')).body).toMatchObject({
    __type: 'NotAuthorizedException',
  });
  expect(await withPassword('ana@mail.com', 'Nueva456?')).toMatchObject({ status: 200 });
});

test('a session is renewed until it is revoked', async () => {
  const { body } = await withPassword('ana@mail.com', 'Clave123!');
  expect(body).toMatchObject({ AuthenticationResult: { ExpiresIn: 3600 } });
  const { token: RefreshToken } = backend.scene('cl').world.directory.refreshTokens[0] ?? {};

  const renewed = await directory('GetTokensFromRefreshToken', { RefreshToken });
  expect(renewed.body).toMatchObject({ AuthenticationResult: { IdToken: expect.any(String) } });
  expect(renewed.body).not.toHaveProperty('AuthenticationResult.RefreshToken');

  await directory('RevokeToken', { Token: RefreshToken });
  const refused = await directory('InitiateAuth', {
    AuthFlow: 'REFRESH_TOKEN_AUTH',
    AuthParameters: { REFRESH_TOKEN: RefreshToken },
  });
  expect(refused.body).toMatchObject({ __type: 'NotAuthorizedException' });
});
