import { apiConstants } from '@constants/apiErrors';
import { strings as appStrings } from '@translations/app';
import { isRecord } from '@utils/records';
import { strings } from './strings';

/** The user directory's refusals have a code; what went wrong with a call of the backend is a text. */
export const codeOf = (error: unknown) => String((isRecord(error) ? error.code : error) ?? '');

/** What was typed is at fault, so these messages stand in the form. */
const credentialsErrors = new Map<string, () => string>([
  [apiConstants.UserNotFoundException, strings.NOT_AUTHORIZED],
  [apiConstants.NotAuthorizedException, strings.NOT_AUTHORIZED],
  [apiConstants.PasswordResetRequiredException, strings.PASSWORD_RESET_REQUIRED],
]);

const connectionErrors = [apiConstants.NetworkError, 'NETWORK_ERROR', 'CONNECTION_ERROR', 'TIMEOUT_ERROR'];

export const isCredentialsError = (code: string) => credentialsErrors.has(code);

export const getLoginErrorMessage = (code: string) => {
  if (connectionErrors.includes(code)) return appStrings.TIMEOUT_ERROR();
  return (credentialsErrors.get(code) ?? strings.DEFAULT_LOGIN_ERROR)();
};
