import { apiConstants } from '@constants/apiErrors';
import { authService } from '@services/auth';
import { denormalizeCreateUser, type SignUpValues } from '@services/auth/normalisers';
import type { ApiResponse, Failure } from '@services/http/response';
import { errorCodeOf } from '@utils/errorCode';
import type { Thunk } from '../../core/actions';
import { dialogActions } from '../../dialog/actions';
import { navigate, replace } from '../../nav/actions';
import { leavingOfScreen } from '../../nav/closing';
import type { NewAccount } from '../../nav/params';
import { sessionFetches } from '../slice';
import { accountDialogs } from './dialogs';
import { type SignInOptions, signIns } from './signIn';
import { resendEmail } from './signUpCode';
import { getSignUpErrorMessage, isKnownCustomer, signUpErrorCode } from './signUpErrors';

/** Tells guests after an order why their account couldn't be created. In most cases they can try again. */
const tellGuest =
  (failure: Failure, values: SignUpValues): Thunk =>
  dispatch => {
    const code = signUpErrorCode(failure);
    const message = getSignUpErrorMessage(code);
    if (!message) return;
    const retry = () => {
      // Invalid values must be corrected by the customer, so there is no use in trying again.
      if (code !== apiConstants.UserLambdaValidationException) dispatch(signUps.signUp(values, true));
    };
    const dialog = accountDialogs.simpleDialog(message, isKnownCustomer(code) ? undefined : retry);
    dispatch(dialogActions.showDialog(dialog));
  };

/** Asks a customer who has forgotten the password to confirm the account, before there can be a new one. */
const confirmFirst =
  (email: string): Thunk<Promise<ApiResponse | null>> =>
  async dispatch => {
    const answer = await dispatch(resendEmail(email));
    if (answer?.ok) dispatch(navigate({ routeName: 'CodeVerification', params: { userData: { email } } }));
    return answer;
  };

export const signUps = {
  /** Creates an account, which must be confirmed by a code from an e-mail. */
  signUp:
    (values: SignUpValues, goToCurrentOrder = false): Thunk<Promise<ApiResponse | null>> =>
    async dispatch => {
      const user = denormalizeCreateUser(values);
      const answer = await dispatch(
        sessionFetches.SIGN_UP({
          service: authService.signup,
          payload: user,
          isAbandoned: dispatch(leavingOfScreen()),
          successSelector: () => null,
        }),
      );
      if (answer?.ok) {
        const { email, password } = user;
        const params = { userData: { email, password }, goToOrders: { goToCurrentOrder } };
        dispatch(navigate({ routeName: 'CodeVerification', params }));
      } else if (answer && goToCurrentOrder) dispatch(tellGuest(answer, values));
      return answer;
    },

  /**
   * Confirms an account with the code from the e-mail, and signs in. Without a password it sends another code, for a new
   * one. Returns the answer to that second step, if it was tried.
   */
  sendVerificationCode:
    (
      code: string,
      { email, password }: NewAccount,
      options?: SignInOptions,
    ): Thunk<Promise<ApiResponse | null>> =>
    async dispatch => {
      const answer = await dispatch(
        sessionFetches.SEND_CODE({
          service: authService.sendCode,
          payload: { code, username: email },
          isAbandoned: dispatch(leavingOfScreen()),
        }),
      );
      if (!answer?.ok) return null;
      if (password !== undefined) return dispatch(signIns.login({ email, password }, options));
      const sent = await dispatch(signUps.recoverPassword(email, true));
      const params = { email, isUpdatePassword: false, isSecondCode: true };
      if (sent?.ok) dispatch(replace({ routeName: 'RecoverPasswordCodeVerification', params }));
      return sent;
    },

  /** Sends a code for a new password. Use `silent` if the screen for the code is already open. */
  recoverPassword:
    (email: string, silent = false, isUpdatePassword = false): Thunk<Promise<ApiResponse | null>> =>
    async dispatch => {
      const answer = await dispatch(
        sessionFetches.RECOVER_PASSWORD({
          service: authService.recoverPassword,
          payload: email,
          isAbandoned: dispatch(leavingOfScreen()),
        }),
      );
      const isUnconfirmed =
        answer?.ok === false && errorCodeOf(answer.problem) === apiConstants.InvalidParameterException;
      if (isUnconfirmed && !silent) return dispatch(confirmFirst(email));
      const params = { email, isUpdatePassword };
      if (answer?.ok && !silent) dispatch(navigate({ routeName: 'RecoverPasswordCodeVerification', params }));
      return answer;
    },

  setNewPassword:
    (email: string, password: string, code: string, isUpdatePassword = false): Thunk<Promise<void>> =>
    async dispatch => {
      const answer = await dispatch(
        sessionFetches.VERIFY_RECOVER_PASSWORD_CODE({
          service: authService.setNewPassword,
          payload: { email, password, code },
          isAbandoned: dispatch(leavingOfScreen()),
        }),
      );
      if (answer?.ok)
        dispatch(navigate({ routeName: 'PasswordRecoverySuccess', params: { isUpdatePassword } }));
    },
};
