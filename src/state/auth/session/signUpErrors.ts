import { apiConstants } from '@constants/apiErrors';
import { getPhoneTakenError, getResponseError } from '@services/apiErrors';
import type { Failure } from '@services/http/response';
import { strings } from '@translations/home';

const messages = new Map<string, () => string>([
  [String(apiConstants.UsernameExistsException), strings.USERNAME_EXISTS],
  [apiConstants.NetworkError, strings.TIMEOUT_ERROR],
  [String(apiConstants.UserLambdaValidationException), strings.ERROR_FIELD],
  [apiConstants.PHONE_TAKEN, strings.PHONE_EXISTS],
]);

/** Returns the sentence that tells the customer why the sign-up failed. */
export const getSignUpErrorMessage = (code?: string | number) =>
  code ? (messages.get(String(code)) ?? strings.DEFAULT_REGISTER_ERROR)() : undefined;

/** Whether the customer already has an account, and only needs to sign in. */
export const isKnownCustomer = (code?: string | number) =>
  code === apiConstants.UsernameExistsException || code === apiConstants.PHONE_TAKEN;

export const signUpErrorCode = (failure: Failure) => {
  if (failure.status === undefined) return apiConstants.NetworkError;
  const { code, message } = getResponseError(failure);
  return typeof message === 'string' && getPhoneTakenError(message) ? apiConstants.PHONE_TAKEN : code;
};
