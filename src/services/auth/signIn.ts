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

/** A customer whom the user directory has identified, with the session's tokens. */
export interface KnownCustomer {
  user: wire.UserRecord;
  tokens: StoredTokens;
}

/** Loads the customer to whom the tokens belong, without changing the current session. */
const identify = async (tokens: SessionTokens, email?: string): Promise<ApiResponse<KnownCustomer>> => {
  const asOwner = {
    [headers.AUTHORIZATION]: bearer(tokens.idToken),
    ...(email && { [headers.USER_EMAIL]: email }),
  };
  const answer = await api.get<wire.UserRecord>('/users/me', undefined, { headers: asOwner });
  return mapData(answer, user => ({ user, tokens: { ...tokens, username: email ?? user.email } }));
};

export const signIn = {
  /** Identifies a customer by e-mail address and password. */
  login: async ({ email, password }: Credentials): Promise<ApiResponse<KnownCustomer>> => {
    const answer = await askDirectory(pool => pool.signIn(email, password));
    return answer.ok ? identify(answer.data, email) : answer;
  },

  /** Identifies a customer by the tokens from the hosted sign-in page. */
  socialLogin: (tokens: SessionTokens) => identify(tokens),

  /** Starts the session: from now on requests are sent in this customer's name. */
  enter: async ({ user, tokens }: KnownCustomer) => {
    setEmailHeader(user.email);
    // Other tabs of the browser don't notice tokens that only replace others, such as those of a session that has ended.
    await removeTokens();
    await setTokens(tokens);
  },

  /**
   * Ends the session. On this device it ends at once, and a token renewal that is still running can't restore it. At
   * the user directory it ends after the last request in the customer's name.
   */
  logout: async (lastRequest: Promise<unknown> = Promise.resolve()) => {
    const tokens = await getTokens();
    await removeTokens();
    if (tokens) lastRequest.finally(() => askDirectory(pool => pool.signOut(tokens)));
  },

  isLogged: async () => (await getTokens()) !== null,

  isCreatedGuest: async () => (await getGuestToken()) !== null,

  /** Removes the device's records of the customer who was signed in. The promise resolves when they are gone. */
  cleanLocalStorage: async () => {
    await Promise.allSettled([removeTokens(), removeGuestToken(), forgetVisitor()]);
  },
};
