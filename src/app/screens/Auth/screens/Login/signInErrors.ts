import { apiConstants } from '@constants/apiErrors';
import { strings as appStrings } from '@translations/app';
import { isConnectionError } from '@utils/errorCode';
import { strings as recovery } from '../RecoverPassword/strings';
import { strings } from './strings';

/** Errors in the typed data. They are shown in the form. */
const credentialsErrors = new Map<string, () => string>([
  [apiConstants.UserNotFoundException, strings.NOT_AUTHORIZED],
  [apiConstants.NotAuthorizedException, strings.NOT_AUTHORIZED],
  [apiConstants.LimitExceededException, recovery.LIMIT_EXCEEDED],
  [apiConstants.PasswordResetRequiredException, strings.PASSWORD_RESET_REQUIRED],
]);

export const isCredentialsError = (code: string) => credentialsErrors.has(code);

export const getLoginErrorMessage = (code: string) => {
  if (isConnectionError(code)) return appStrings.TIMEOUT_ERROR();
  return (credentialsErrors.get(code) ?? strings.DEFAULT_LOGIN_ERROR)();
};
