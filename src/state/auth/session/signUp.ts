import { apiConstants } from '@constants/apiErrors';
import { authService } from '@services/auth';
import { type Credentials, denormalizeCreateUser, type SignUpValues } from '@services/auth/normalisers';
import type { ApiResponse, Failure } from '@services/http/response';
import type { Thunk } from '../../core/actions';
import { dialogActions } from '../../dialog/actions';
import { navigate } from '../../nav/actions';
import { leavingOfScreen } from '../../nav/closing';
import { sessionFetches } from '../slice';
import { accountDialogs } from './dialogs';
import { type SignInOptions, signIns } from './signIn';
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
   * Confirms an account with the code from the e-mail, and signs in. Returns the answer to the sign-in, if it was
   * tried.
   */
  sendVerificationCode:
    (code: string, userData: Credentials, options?: SignInOptions): Thunk<Promise<ApiResponse | null>> =>
    async dispatch => {
      const answer = await dispatch(
        sessionFetches.SEND_CODE({
          service: authService.sendCode,
          payload: { code, username: userData.email },
          isAbandoned: dispatch(leavingOfScreen()),
        }),
      );
      return answer?.ok ? dispatch(signIns.login(userData, options)) : null;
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
