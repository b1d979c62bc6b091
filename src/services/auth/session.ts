import type * as wire from '@wire/users';
import { askDirectory } from '../directory/askDirectory';
import {
  getGuestToken,
  getTokens,
  removeGuestToken,
  removeTokens,
  type SessionTokens,
  setTokens,
} from '../directory/credentials';
import { api, bearer, headers, removeUserHeaders, setEmailHeader } from '../http/clients';
import type { ApiResponse } from '../http/response';
import { forgetVisitor } from './deviceRecords';
import type { Credentials } from './normalisers';

type UserAnswer = ApiResponse<wire.UserRecord>;

/** Loads the tokens' owner, who counts as signed in only then. */
const enter = async (tokens: SessionTokens, typedEmail?: string): Promise<UserAnswer> => {
  const { ok, data, problem } = await api.get<wire.UserRecord>('/users/me', undefined, {
    headers: { [headers.AUTHORIZATION]: bearer(tokens.idToken) },
  });
  if (!ok || !data) {
    await removeTokens();
    removeUserHeaders();
    return { ok: false, problem };
  }
  await setTokens({ ...tokens, username: typedEmail ?? data.email });
  setEmailHeader(data.email);
  return { ok, data };
};

export const session = {
  /** Signs in with a password; the answer is the customer. */
  login: async ({ Username = '', Password = '' }: Credentials): Promise<UserAnswer> => {
    const { ok, data, problem } = await askDirectory(pool => pool.signIn(Username, Password));
    return ok && data ? enter(data, Username) : { ok: false, problem };
  },

  /** Signs in with what the hosted page has brought. */
  socialLogin: async (tokens: SessionTokens | null | undefined): Promise<UserAnswer> =>
    tokens ? enter(tokens) : { ok: false },

  /** Ends the session on this device; a refresh that is still under way can't bring it back. */
  logout: (_username?: string) => removeTokens(),

  isLogged: async () => (await getTokens()) !== null,

  isCreatedGuest: async () => (await getGuestToken()) !== null,

  /** Forgets what belongs to whoever was signed in; resolves once it is gone. */
  cleanLocalStorage: async () => {
    await Promise.allSettled([removeTokens(), removeGuestToken(), forgetVisitor()]);
  },
};
