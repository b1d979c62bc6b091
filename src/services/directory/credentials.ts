import { crashReporter } from '@platform/crashReporter';
import { createQueue, secretRecord } from '@platform/storage';
import { now } from '@utils/clock';
import { setAuthHeader } from '../http/clients';
import { claimsOf } from './claims';

/** The user directory's tokens of one session; the first two are JWTs. */
export interface SessionTokens {
  idToken: string;
  accessToken: string;
  refreshToken: string;
}

export interface StoredTokens extends SessionTokens {
  /** The e-mail that the customer signed in with. */
  username: string;
}

export interface Session {
  tokens: StoredTokens;
  /** When the tokens came, in milliseconds; after a new start of the app, when they were issued. */
  receivedAt: number;
}

const storedTokens = secretRecord('@Auth:token', ['idToken', 'accessToken', 'refreshToken', 'username']);
const storedGuest = secretRecord('@Auth:guestToken', ['token'], record => ({ token: record }));

/** Where the credentials lie on the device. */
export const sessionKeys: readonly string[] = [...storedTokens.keys, ...storedGuest.keys];

/** Whoever reads, replaces or removes credentials waits for those before. */
const inOrder = createQueue();

/** Every request asks for the session, and protected storage is slow. */
let known: Session | null | undefined;

/** In milliseconds; not a number where a token can't be read. */
const issuedAt = ({ idToken, accessToken }: StoredTokens) =>
  Math.min(...[idToken, accessToken].map(token => claimsOf(token)?.iat ?? Number.NaN)) * 1000;

const restore = async (): Promise<Session | null> => {
  const tokens = await storedTokens.get();
  const receivedAt = tokens ? issuedAt(tokens) : Number.NaN;
  return tokens && !Number.isNaN(receivedAt) ? { tokens, receivedAt } : null;
};

const read = async () => {
  if (known === undefined) known = await restore();
  return known;
};

const dropGuest = () => storedGuest.remove().catch(crashReporter.report);

const keep = async (tokens: StoredTokens) => {
  setAuthHeader(tokens.idToken);
  known = { tokens, receivedAt: now().getTime() };
  // A session that can't be kept lasts until the app is closed.
  await storedTokens.set(tokens).catch(crashReporter.report);
  await dropGuest();
};

const drop = async () => {
  known = null;
  await storedTokens.remove().catch(crashReporter.report);
};

export const getSession = () => inOrder(read);

export const getTokens = async () => (await getSession())?.tokens ?? null;

/** Signs the tokens' owner in, in place of a guest. */
export const setTokens = (tokens: StoredTokens) => inOrder(() => keep(tokens));

/** Puts renewed tokens in place of the old ones, unless the customer has signed out or changed since. */
export const replaceTokens = (old: StoredTokens, fresh: StoredTokens) =>
  inOrder(async () => {
    const tokens = (await read())?.tokens;
    if (tokens?.refreshToken === old.refreshToken && tokens.username === old.username) await keep(fresh);
  });

export const removeTokens = () => inOrder(drop);

/** A guest takes the place of whoever was signed in, from the next request on. */
export const setGuestToken = (token: string) => {
  setAuthHeader(token);
  return inOrder(async () => {
    // A renewal that ended just before has set the header of the session that ends here.
    setAuthHeader(token);
    await drop();
    await storedGuest.set({ token }).catch(crashReporter.report);
  });
};

export const getGuestToken = () => inOrder(async () => (await storedGuest.get())?.token ?? null);

export const removeGuestToken = () => inOrder(dropGuest);
