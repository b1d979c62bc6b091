import { build } from '@platform/build';
import { signInBrowser } from '@platform/signInBrowser';
import { isRecord } from '@utils/records';
import { getQueryParams, writeQuery } from '@utils/urls';
import { fetchInTime } from '../http/fetchInTime';
import type { ApiResponse } from '../http/response';
import { askDirectory, attemptWithPool } from './askDirectory';
import type { SessionTokens } from './credentials';

/** The providers of social sign-in, in the order of their buttons. */
export const socialTypes = {
  Facebook: { name: 'Facebook', provider: 'Facebook' },
  Google: { name: 'Google', provider: 'Google' },
  Apple: { name: 'Apple', provider: 'SignInWithApple' },
} as const;

export type SocialProvider = (typeof socialTypes)[keyof typeof socialTypes]['provider'];

const SCOPES = 'phone email openid profile aws.cognito.signin.user.admin';

const EXCHANGE_TIMEOUT_MS = 10_000;

/** Only a local user directory may answer without encryption. */
const scheme = build.USER_POOL_ENDPOINT.startsWith('http:') ? 'http' : 'https';

const hostedPage = `${scheme}://${build.DOMAIN}/oauth2`;

const failure = (name: string, message: string) => Object.assign(new Error(message), { name });

/** Returns the code from the page's answer, if its state belongs to this request. */
const codeIn = (returned: string, state: string) => {
  const query = getQueryParams(returned);
  const isOurs = returned.split('?')[0] === signInBrowser.redirect && query.state === state;
  if (!isOurs) throw failure('InvalidStateException', 'The sign-in page returned to another request.');
  if (typeof query.code !== 'string')
    throw failure('HostedSignInException', 'The sign-in page gave no code.');
  return query.code;
};

const tokensIn = (answer: unknown): SessionTokens => {
  const { id_token, access_token, refresh_token } = isRecord(answer) ? answer : {};
  if (typeof id_token !== 'string' || typeof access_token !== 'string' || typeof refresh_token !== 'string') {
    throw failure('InvalidTokens', 'The sign-in page gave no tokens.');
  }
  return { idToken: id_token, accessToken: access_token, refreshToken: refresh_token };
};

const exchange = async (form: Readonly<Record<string, string>>) => {
  const request = {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: writeQuery(form),
  };
  const read = (response: Response) => response.json();
  return tokensIn(await fetchInTime(EXCHANGE_TIMEOUT_MS, `${hostedPage}/token`, request, read));
};

/**
 * Loads the sign-in library in advance. Browsers only open a window directly after a press, which leaves no time to
 * load it.
 */
export const prepareSignIn = () => {
  askDirectory(async () => undefined);
};

/**
 * Lets the customer sign in on the user directory's own page, with a provider's account. The result is null if the
 * customer closes the page.
 */
export const federatedSignIn = (provider: SocialProvider): Promise<ApiResponse<SessionTokens | null>> =>
  attemptWithPool(async ({ newHostedRequest }) => {
    const { state, verifier, challenge } = newHostedRequest();
    const client = { client_id: build.CLIENT_ID, redirect_uri: signInBrowser.redirect };
    const request = writeQuery({
      ...client,
      identity_provider: provider,
      response_type: 'code',
      scope: SCOPES,
      state,
      code_challenge: challenge,
      code_challenge_method: 'S256',
    });
    const returned = await signInBrowser.open(`${hostedPage}/authorize?${request}`);
    if (returned === null) return null;
    const code = codeIn(returned, state);
    return exchange({ ...client, grant_type: 'authorization_code', code, code_verifier: verifier });
  });
