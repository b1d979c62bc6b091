import { apiConstants } from '@constants/apiErrors';
import { authService } from '@services/auth';
import { type Credentials, denormalizeCreateUser, type SignUpValues } from '@services/auth/normalisers';
import type { Thunk } from '../../core/actions';
import { dialogActions } from '../../dialog/actions';
import { navigate } from '../../nav/actions';
import { leavingOfScreen } from '../../nav/closing';
import { sessionFetches } from '../slice';
import { accountDialogs } from './dialogs';
import { type SignInOptions, signIns } from './signIn';
import { getSignUpErrorMessage, isKnownCustomer, signUpErrorCode, signUpErrorOf } from './signUpErrors';

export const signUps = {
  /** Makes an account, which a code from an e-mail then confirms. */
  signUp:
    (values: SignUpValues, goToCurrentOrder = false): Thunk<Promise<unknown>> =>
    dispatch => {
      const user = denormalizeCreateUser(values);
      const { email, password } = user;
      return dispatch(
        sessionFetches.SIGN_UP({
          service: authService.signup,
          payload: user,
          isAbandoned: dispatch(leavingOfScreen()),
          successSelector: () => null,
          failureSelector: signUpErrorOf,
          injections: {
            withPostSuccess: () => {
              const params = { userData: { email, password }, goToOrders: { goToCurrentOrder } };
              dispatch(navigate({ routeName: 'CodeVerification', params }));
            },
            withPostFailure: (_, response) => {
              const code = signUpErrorCode(signUpErrorOf(response));
              const message = getSignUpErrorMessage(code);
              if (!goToCurrentOrder || !message) return;
              const retry = () => {
                // What is wrong with the values is for the customer to correct.
                if (code !== apiConstants.UserLambdaValidationException)
                  dispatch(signUps.signUp(values, true));
              };
              const dialog = accountDialogs.simpleDialog(message, isKnownCustomer(code) ? undefined : retry);
              dispatch(dialogActions.showDialog(dialog));
            },
          },
        }),
      );
    },

  /** Confirms an account with the code from the e-mail, and signs in. */
  sendVerificationCode:
    (code: string, userData: Credentials, options?: SignInOptions): Thunk<Promise<unknown>> =>
    dispatch =>
      dispatch(
        sessionFetches.SEND_CODE({
          service: authService.sendCode,
          payload: { code, username: userData.email },
          isAbandoned: dispatch(leavingOfScreen()),
          injections: {
            withPostSuccess: () => dispatch(signIns.login(userData, options)),
          },
        }),
      ),

  resendEmail: (username: string) =>
    sessionFetches.RESEND_EMAIL({ service: authService.resendEmail, payload: username }),

  /** Lets the user directory send a code for a new password; `silent` when the code's screen is open already. */
  recoverPassword:
    (email: string, silent = false, isUpdatePassword = false): Thunk<Promise<unknown>> =>
    dispatch =>
      dispatch(
        sessionFetches.RECOVER_PASSWORD({
          service: authService.recoverPassword,
          payload: email,
          isAbandoned: dispatch(leavingOfScreen()),
          injections: {
            withPostSuccess: () => {
              const params = { email, isUpdatePassword };
              if (!silent) dispatch(navigate({ routeName: 'RecoverPasswordCodeVerification', params }));
            },
          },
        }),
      ),

  setNewPassword:
    (email: string, password: string, code: string, isUpdatePassword = false): Thunk<Promise<unknown>> =>
    dispatch =>
      dispatch(
        sessionFetches.VERIFY_RECOVER_PASSWORD_CODE({
          service: authService.setNewPassword,
          payload: { email, password, code },
          isAbandoned: dispatch(leavingOfScreen()),
          injections: {
            withPostSuccess: () => {
              dispatch(navigate({ routeName: 'PasswordRecoverySuccess', params: { isUpdatePassword } }));
            },
          },
        }),
      ),
};
