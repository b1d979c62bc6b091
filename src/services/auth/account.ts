import { apiConstants } from '@constants/apiErrors';
import { errorCodeOf, isConnectionError } from '@utils/errorCode';
import { noLaterThan } from '@utils/noLaterThan';
import type * as wire from '@wire/users';
import { askDirectory, type Pool } from '../directory/askDirectory';
import type { StoredTokens } from '../directory/credentials';
import { currentTokens } from '../directory/renewal';
import { api } from '../http/clients';
import { type ApiResponse, isAnswered } from '../http/response';
import type { denormalizeCreateUser, ProfileValues } from './normalisers';

interface CodeValues {
  code: string;
  username: string;
}

interface NewPassword {
  email: string;
  password: string;
  code: string;
}

interface PasswordChange {
  oldPassword: string;
  newPassword: string;
  userName?: string;
}

interface ProfileUpdate {
  /** The request body. */
  values: unknown;
  /** The new e-mail address and the password, which is checked first if both are given. */
  complementaryValues: Pick<ProfileValues, 'email' | 'password'>;
}

/**
 * How long to check whether a lost answer was a success, in milliseconds. The customer has already waited for the
 * answer.
 */
const CHECK_PATIENCE = 10_000;

/** Tries a password, to learn whether a request whose answer was lost has stored it. */
const tryPassword = (email: string, password: string) =>
  noLaterThan<ApiResponse>(
    CHECK_PATIENCE,
    askDirectory(pool => pool.signIn(email, password)),
    { ok: false, problem: 'TIMEOUT_ERROR' },
  );

const { CodeMismatchException, ExpiredCodeException, UserNotConfirmedException } = apiConstants;

/** Performs an operation on the account of the customer who is signed in. */
const asCustomer = async <Result>(
  operation: (pool: Pool, tokens: StoredTokens) => Promise<Result>,
): Promise<ApiResponse<Result>> => {
  const tokens = await currentTokens();
  return tokens
    ? askDirectory(pool => operation(pool, tokens))
    : { ok: false, problem: { code: 'NotAuthorizedException', message: 'Nobody is signed in.' } };
};

const updateUserData = (body: unknown) => api.patch<wire.UserRecord>('/users/update_me', body);

/** Operations on codes and passwords, which the user directory stores. */
export const account = {
  signup: async (user: ReturnType<typeof denormalizeCreateUser>): Promise<ApiResponse> => {
    const answer = await api.post('/users/sign_up', { user }, { answer: 'unread' });
    if (isAnswered(answer)) return answer;
    // If only the answer was lost, the account is there, and waits for its code.
    const entry = await tryPassword(user.email, user.password);
    const isCreated = !entry.ok && errorCodeOf(entry.problem) === UserNotConfirmedException;
    return isCreated ? { ok: true, data: undefined } : answer;
  },

  sendCode: async ({ code, username }: CodeValues): Promise<ApiResponse> => {
    const answer = await askDirectory(pool => pool.confirmSignUp(username, code));
    // The directory refuses a second confirmation. The first one then succeeded, although its answer was lost.
    const isConfirmed = !answer.ok && errorCodeOf(answer.problem) === apiConstants.NotAuthorizedException;
    return isConfirmed ? { ok: true, data: true } : answer;
  },

  resendEmail: (username: string) => askDirectory(pool => pool.resendSignUpCode(username)),

  recoverPassword: (username: string) => askDirectory(pool => pool.sendPasswordCode(username)),

  setNewPassword: async ({ email, password, code: typed }: NewPassword): Promise<ApiResponse> => {
    const answer = await askDirectory(pool => pool.setForgottenPassword(email, typed, password));
    const code = answer.ok ? '' : errorCodeOf(answer.problem);
    // The library repeats a request whose answer was lost. If the first one worked, its code is refused the second time.
    const mayBeDone =
      isConnectionError(code) || code === CodeMismatchException || code === ExpiredCodeException;
    if (!mayBeDone) return answer;
    const entry = await tryPassword(email, password);
    return entry.ok ? { ok: true, data: true } : answer;
  },

  updatePassword: ({ oldPassword, newPassword }: PasswordChange) =>
    asCustomer((pool, tokens) => pool.changePassword(tokens, oldPassword, newPassword)),

  sendCodePhoneUpdate: ({ code }: CodeValues) =>
    asCustomer((pool, tokens) => pool.confirmPhone(tokens, code)),

  /** Sends a code to the customer's phone, after checking the password if one is given. */
  resendEmailPhoneUpdate: ({ username, password }: { username: string; password?: string }) =>
    password
      ? askDirectory(async pool => pool.sendPhoneCode(await pool.signIn(username, password)))
      : asCustomer((pool, tokens) => pool.sendPhoneCode(tokens)),

  updateUserData,

  updateUser: async ({
    values,
    complementaryValues: { email, password },
  }: ProfileUpdate): Promise<ApiResponse<wire.UserRecord>> => {
    if (email && password) {
      const checked = await askDirectory(pool => pool.signIn(email, password));
      if (!checked.ok) return checked;
    }
    return updateUserData(values);
  },
};
