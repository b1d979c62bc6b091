import { apiConstants } from '@constants/apiErrors';
import { strings as app } from '@translations/app';
import { errorCodeOf } from '@utils/errorCode';
import { strings } from './screens/RecoverPassword/strings';

/** What the e-mail is at fault for, or the connection. */
const messages = new Map<string, () => string>([
  [apiConstants.UserNotFoundException, strings.USER_DOES_NOT_EXIST],
  [apiConstants.InvalidParameterException, strings.NOT_VERIFIED_USER],
  [apiConstants.LimitExceededException, strings.LIMIT_EXCEEDED],
  [apiConstants.NetworkError, app.TIMEOUT_ERROR],
]);

/** Why no code for a new password has been sent; nothing for what no field is at fault for. */
export const recoverPasswordErrorMessage = (error: unknown) => messages.get(errorCodeOf(error))?.();

export const defaultErrorMessage = strings.DEFAULT_RECOVER_PASSWORD_ERROR;
