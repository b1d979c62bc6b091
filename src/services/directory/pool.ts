import { build } from '@platform/build';
import { noLaterThan } from '@utils/noLaterThan';
import { Amplify } from 'aws-amplify';
import * as auth from 'aws-amplify/auth';
import {
  cognitoUserPoolsTokenProvider,
  generateCodeVerifier,
  generateState,
  refreshAuthTokensWithoutDedupe,
} from 'aws-amplify/auth/cognito';
import { ConsoleLogger, sharedInMemoryStorage } from 'aws-amplify/utils';
import type { SessionTokens } from './credentials';

const { authTokenStore, tokenOrchestrator } = cognitoUserPoolsTokenProvider;

const initializeAmplify = () => {
  ConsoleLogger.LOG_LEVEL = 'ERROR';
  Amplify.configure({
    Auth: {
      Cognito: {
        userPoolId: build.USER_POOL_ID,
        userPoolClientId: build.CLIENT_ID,
        userPoolEndpoint: build.USER_POOL_ENDPOINT || undefined,
      },
    },
  });
  // The library stores no customer, so that no operation can affect another account.
  cognitoUserPoolsTokenProvider.setKeyValueStorage(sharedInMemoryStorage);
};

initializeAmplify();

/** The longest time that an operation can block the next one, in milliseconds. */
const LONGEST_TURN = 5000;

let last: Promise<unknown> = Promise.resolve();

/** Runs operations one after the other, because the library can hold only one session. */
const inOrder = <Result>(operation: () => Promise<Result>): Promise<Result> => {
  const result = noLaterThan(LONGEST_TURN, last, undefined).then(operation);
  last = result.catch(() => undefined);
  return result;
};

type Session = Parameters<typeof tokenOrchestrator.setTokens>[0]['tokens'];

/** Converts our tokens to the library's session. The library needs a user name for it, but never checks that name. */
const getUserSession = ({ idToken, accessToken, refreshToken }: SessionTokens): Session => ({
  idToken: auth.decodeJWT(idToken),
  accessToken: auth.decodeJWT(accessToken),
  refreshToken,
  username: 'customer',
  clockDrift: 0,
});

const getSessionTokens = (session: Session | null): SessionTokens => {
  const { idToken, accessToken, refreshToken } = session ?? {};
  if (!idToken || !accessToken || !refreshToken) {
    throw new auth.AuthError({ name: 'InvalidTokens', message: 'The session lacks a token.' });
  }
  return { idToken: idToken.toString(), accessToken: accessToken.toString(), refreshToken };
};

/** What a customer must do before signing in with a password, and the error name for each case. */
const REFUSALS: Partial<Record<auth.SignInOutput['nextStep']['signInStep'], string>> = {
  CONFIRM_SIGN_UP: 'UserNotConfirmedException',
  RESET_PASSWORD: 'PasswordResetRequiredException',
};

/** The directory distinguishes capitals in e-mail addresses, so all are sent in small letters. */
const nameOf = (email: string) => email.toLowerCase();

/** Checks the password without sending it over the network. */
export const signIn = (email: string, password: string) =>
  inOrder(async () => {
    await tokenOrchestrator.clearTokens();
    const { signInStep } = (await auth.signIn({ username: nameOf(email), password })).nextStep;
    if (signInStep !== 'DONE') {
      const name = REFUSALS[signInStep] ?? signInStep;
      throw new auth.AuthError({ name, message: `The sign-in needs another step: ${signInStep}` });
    }
    const session = await authTokenStore.loadTokens();
    const owner = session?.idToken?.payload.email ?? email;
    // This may be the answer to an earlier attempt with another address.
    if (nameOf(String(owner)) !== nameOf(email)) {
      throw new auth.AuthError({ name: 'InvalidTokens', message: 'The session is another customer’s.' });
    }
    await tokenOrchestrator.clearTokens();
    return getSessionTokens(session);
  });

export const refresh = async (tokens: SessionTokens) => {
  const session = getUserSession(tokens);
  const { username } = session;
  const authConfig = Amplify.getConfig().Auth;
  return getSessionTokens(await refreshAuthTokensWithoutDedupe({ tokens: session, authConfig, username }));
};

/** Runs an operation on the account to which the tokens belong. */
const withSession = <Result>(tokens: SessionTokens, operation: () => Promise<Result>) =>
  inOrder(async () => {
    await tokenOrchestrator.setTokens({ tokens: getUserSession(tokens) });
    return operation().finally(() => tokenOrchestrator.clearTokens());
  });

/** Ends the session at the directory, so that its tokens can't be renewed. */
export const signOut = (tokens: SessionTokens) => withSession(tokens, () => auth.signOut());

/** Returns a value, because the store takes a missing result for a failure. */
const done = (operation: Promise<void>) => operation.then(() => true);

const userAttributeKey = 'phone_number';

export const changePassword = (tokens: SessionTokens, oldPassword: string, newPassword: string) =>
  withSession(tokens, () => done(auth.updatePassword({ oldPassword, newPassword })));

export const sendPhoneCode = (tokens: SessionTokens) =>
  withSession(tokens, () => auth.sendUserAttributeVerificationCode({ userAttributeKey }));

export const confirmPhone = (tokens: SessionTokens, confirmationCode: string) =>
  withSession(tokens, () => done(auth.confirmUserAttribute({ userAttributeKey, confirmationCode })));

export const confirmSignUp = (email: string, confirmationCode: string) =>
  auth.confirmSignUp({
    username: nameOf(email),
    confirmationCode,
    options: { forceAliasCreation: true },
  });

export const resendSignUpCode = (email: string) => auth.resendSignUpCode({ username: nameOf(email) });

export const sendPasswordCode = (email: string) => auth.resetPassword({ username: nameOf(email) });

export const setForgottenPassword = (email: string, confirmationCode: string, newPassword: string) =>
  done(auth.confirmResetPassword({ username: nameOf(email), confirmationCode, newPassword }));

/**
 * Creates the secrets of one visit to the hosted sign-in page. Its answer must repeat the state, and its code is only
 * valid together with the verifier.
 */
export const newHostedRequest = () => {
  const verifier = generateCodeVerifier(128);
  return { state: generateState(), verifier: verifier.value, challenge: verifier.toCodeChallenge() };
};
