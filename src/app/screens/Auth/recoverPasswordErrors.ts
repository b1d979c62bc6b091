import { apiConstants } from '@constants/apiErrors';
import { strings as app } from '@translations/app';
import { errorCodeOf } from '@utils/errorCode';
import { strings } from './screens/RecoverPassword/strings';

/** The errors that are shown below the e-mail field. */
const messages = new Map<string, () => string>([
  [apiConstants.UserNotFoundException, strings.USER_DOES_NOT_EXIST],
  [apiConstants.InvalidParameterException, strings.NOT_VERIFIED_USER],
  [apiConstants.LimitExceededException, strings.LIMIT_EXCEEDED],
  [apiConstants.NetworkError, app.TIMEOUT_ERROR],
]);

/** Returns the reason why no code for a new password was sent; nothing if the e-mail field isn't the cause. */
export const recoverPasswordErrorMessage = (error: unknown) => messages.get(errorCodeOf(error))?.();

export const defaultErrorMessage = strings.DEFAULT_RECOVER_PASSWORD_ERROR;
