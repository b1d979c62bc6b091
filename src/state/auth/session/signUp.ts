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

/** Tells guests who have just ordered why they have no account yet. Most of them can try again. */
const tellGuest =
  (failure: Failure, values: SignUpValues): Thunk =>
  dispatch => {
    const code = signUpErrorCode(failure);
    const message = getSignUpErrorMessage(code);
    if (!message) return;
    const retry = () => {
      // What is wrong with the values is for the customer to correct.
      if (code !== apiConstants.UserLambdaValidationException) dispatch(signUps.signUp(values, true));
    };
    const dialog = accountDialogs.simpleDialog(message, isKnownCustomer(code) ? undefined : retry);
    dispatch(dialogActions.showDialog(dialog));
  };

export const signUps = {
  /** Makes an account, which a code from an e-mail then confirms. */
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

  /** Confirms an account with the code from the e-mail, and signs in. Gives the answer to that, once it is tried. */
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

  resendEmail: (username: string) =>
    sessionFetches.RESEND_EMAIL({ service: authService.resendEmail, payload: username }),

  /** Lets the user directory send a code for a new password; `silent` when the code's screen is open already. */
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
