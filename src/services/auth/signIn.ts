import type * as wire from '@wire/users';
import { askDirectory } from '../directory/askDirectory';
import {
  getGuestToken,
  getTokens,
  removeGuestToken,
  removeTokens,
  type SessionTokens,
  type StoredTokens,
  setTokens,
} from '../directory/credentials';
import { api, bearer, headers, setEmailHeader } from '../http/clients';
import { type ApiResponse, mapData } from '../http/response';
import { forgetVisitor } from './deviceRecords';
import type { Credentials } from './normalisers';

/** Somebody whom the user directory knows, with the tokens that prove it. */
export interface KnownCustomer {
  user: wire.UserRecord;
  tokens: StoredTokens;
}

/** Loads the tokens' owner. Whoever uses the app until then keeps using it. */
const identify = async (tokens: SessionTokens, email?: string): Promise<ApiResponse<KnownCustomer>> => {
  const asOwner = {
    [headers.AUTHORIZATION]: bearer(tokens.idToken),
    ...(email && { [headers.USER_EMAIL]: email }),
  };
  const answer = await api.get<wire.UserRecord>('/users/me', undefined, { headers: asOwner });
  return mapData(answer, user => ({ user, tokens: { ...tokens, username: email ?? user.email } }));
};

export const signIn = {
  /** Finds out who signs in with a password. */
  login: async ({ email, password }: Credentials): Promise<ApiResponse<KnownCustomer>> => {
    const answer = await askDirectory(pool => pool.signIn(email, password));
    return answer.ok ? identify(answer.data, email) : answer;
  },

  /** Finds out who signs in with what the hosted page has brought. */
  socialLogin: (tokens: SessionTokens) => identify(tokens),

  /** From now on requests speak for the customer, in place of a guest or of whoever was signed in. */
  enter: async ({ user, tokens }: KnownCustomer) => {
    setEmailHeader(user.email);
    await setTokens(tokens);
  },

  /**
   * Ends the session: on this device at once, where a refresh that is still under way can't bring it back, and at the
   * directory as soon as the last request that speaks for the customer has ended.
   */
  logout: async (lastRequest: Promise<unknown> = Promise.resolve()) => {
    const tokens = await getTokens();
    await removeTokens();
    if (tokens) lastRequest.finally(() => askDirectory(pool => pool.signOut(tokens)));
  },

  isLogged: async () => (await getTokens()) !== null,

  isCreatedGuest: async () => (await getGuestToken()) !== null,

  /** Forgets what belongs to whoever was signed in; resolves once it is gone. */
  cleanLocalStorage: async () => {
    await Promise.allSettled([removeTokens(), removeGuestToken(), forgetVisitor()]);
  },
};
