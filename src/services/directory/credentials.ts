import { crashReporter } from '@platform/crashReporter';
import { createQueue, secretRecord } from '@platform/storage';
import { now } from '@utils/clock';
import { api, bearer, headers, setAuthHeader } from '../http/clients';
import { claimsOf } from './claims';

/** The call that tells who the customer is. It needs nothing but a valid token. */
export const WHO_AM_I = '/users/me';

/** The tokens of a session. The first two are JWTs. */
export interface SessionTokens {
  idToken: string;
  accessToken: string;
  refreshToken: string;
}

export interface StoredTokens extends SessionTokens {
  /** The e-mail address with which the customer signed in. */
  username: string;
}

export interface Session {
  tokens: StoredTokens;
  /** When the tokens were received, in milliseconds. After a restart of the app it is when they were issued. */
  receivedAt: number;
  /**
   * What the backend or the directory has said against the session: its token was `refused` and must be renewed, or
   * that is impossible because the session has `ended`.
   */
  objection?: 'refused' | 'ended';
}

const storedTokens = secretRecord('@Auth:token', ['idToken', 'accessToken', 'refreshToken', 'username']);
const storedGuest = secretRecord('@Auth:guestToken', ['token'], record => ({ token: record }));

/** The storage keys of a customer's credentials. */
export const customerKeys: readonly string[] = storedTokens.keys;

/** The storage keys of all credentials. */
export const sessionKeys: readonly string[] = [...customerKeys, ...storedGuest.keys];

/** Runs each access to the credentials after the one before has ended. */
const inOrder = createQueue();

/** The session in memory. Every request needs it, and reading protected storage is slow. */
let known: Session | null | undefined;

/**
 * The token that the backend has refused although it was just renewed, or although it is a guest's and can't be. That
 * may have another reason than the token.
 */
let doubted: string | undefined;

/** When the tokens were issued, in milliseconds; NaN if a token can't be read. */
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
  doubted = undefined;
  setAuthHeader(tokens.idToken);
  known = { tokens, receivedAt: now().getTime() };
  // If the session can't be stored, it lasts until the app is closed.
  await storedTokens.set(tokens).catch(crashReporter.report);
  await dropGuest();
};

const drop = async () => {
  doubted = undefined;
  known = null;
  await storedTokens.remove().catch(crashReporter.report);
};

export const getSession = () => inOrder(read);

export const getTokens = async () => (await getSession())?.tokens ?? null;

/** Stores the customer's tokens, and removes a guest's. */
export const setTokens = (tokens: StoredTokens) => inOrder(() => keep(tokens));

/** Replaces the tokens by renewed ones, unless the customer has signed out or changed meanwhile. */
export const replaceTokens = (old: StoredTokens, fresh: StoredTokens) =>
  inOrder(async () => {
    const tokens = (await read())?.tokens;
    if (tokens?.refreshToken === old.refreshToken && tokens.username === old.username) await keep(fresh);
  });

const setObjection = async (idToken: string, objection: Session['objection']) => {
  const session = await read();
  const isConcerned = session?.tokens.idToken === idToken && session.objection !== 'ended';
  if (isConcerned) known = { ...session, objection };
};

/**
 * Ends the session of a token that is no longer valid. A customer must sign in again. A guest's token is removed, and
 * the next order creates a new guest.
 */
export const endSession = (token: string) =>
  inOrder(async () => {
    doubted = undefined;
    await setObjection(token, 'ended');
    if (claimsOf(token)) return;
    api.removeHeader(headers.AUTHORIZATION, bearer(token));
    if ((await storedGuest.get())?.token === token) await dropGuest();
  });

/** Remembers that the backend has refused a token. Returns whether a renewal may help. */
export const refuseToken = (token: string) =>
  inOrder(async () => {
    if (!claimsOf(token) || token === doubted) return false;
    await setObjection(token, 'refused');
    return true;
  });

/** Remembers that the backend refuses a token that no renewal helps. */
export const doubtToken = (token: string) =>
  inOrder(async () => {
    doubted = token;
  });

export const isInDoubt = () => inOrder(async () => Boolean(doubted));

export const removeTokens = () => inOrder(drop);

/** Removes the tokens of a session that has ended. Any other session remains. */
export const removeEndedTokens = () =>
  inOrder(async () => {
    if ((await read())?.objection === 'ended') await drop();
  });

/** Starts a guest's session, which replaces a customer's from the next request on. */
export const setGuestToken = (token: string) => {
  setAuthHeader(token);
  return inOrder(async () => {
    // A token renewal that has just ended may have set the former session's header.
    setAuthHeader(token);
    await drop();
    await storedGuest.set({ token }).catch(crashReporter.report);
  });
};

export const getGuestToken = () => inOrder(async () => (await storedGuest.get())?.token ?? null);

export const removeGuestToken = () => inOrder(dropGuest);
