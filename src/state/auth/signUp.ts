import { authService } from '@services/auth';
import { denormalizeCreateUser, type SignUpValues } from '@services/auth/normalisers';
import { sliceActions } from '../core/sliceActions';
import { dialogActions } from '../dialog/actions';
import { getDialog } from '../dialog/registry';
import { navigate } from '../nav/actions';
import type { AuthState } from './reducer';
import { type SignInOptions, signIns } from './signIn';
import { getSignUpErrorMessage, signUpErrorCode, signUpErrorOf } from './signUpErrors';
import { targets } from './targets';
import { authTypes as types } from './types';

const { set, fetch } = sliceActions<AuthState>();

interface UserData {
  email: string;
  password: string;
}

export const signUps = {
  /** Makes an account, which a code from an e-mail then confirms. */
  signUp: (values: SignUpValues, goToCurrentOrder = false) => {
    const user = denormalizeCreateUser(values);
    const { email, password } = user;
    return fetch({
      type: types.SIGN_UP,
      target: targets.signup,
      service: authService.signup,
      payload: user,
      successSelector: () => null,
      injections: {
        withPostSuccess: dispatch => {
          const params = { userData: { email, password }, goToOrders: { goToCurrentOrder } };
          dispatch(navigate({ routeName: 'CodeVerification', params }));
        },
        withFailure: (dispatch, response) => {
          const error = signUpErrorOf(response);
          dispatch(set(types.SET_SIGNUP_ERROR, targets.signupError, error));
          dispatch(set(types.SET_SIGNUP_LOADING, targets.signupLoading, false));
          const message = getSignUpErrorMessage(signUpErrorCode(error));
          if (goToCurrentOrder && message)
            dispatch(dialogActions.showDialog(getDialog('simpleDialog')(message)));
        },
      },
    });
  },

  /** Confirms an account with the code from the e-mail, and signs in. */
  sendVerificationCode: (code: string, userData: UserData, options?: SignInOptions) =>
    fetch({
      type: types.SEND_CODE,
      target: targets.sendCode,
      service: authService.sendCode,
      payload: { code, username: userData.email },
      injections: {
        withPostSuccess: async dispatch => {
          await authService.cleanLocalStorage();
          await dispatch(signIns.login(userData, options));
        },
      },
    }),

  resendEmail: (username: string) =>
    fetch({
      type: types.RESEND_EMAIL,
      target: targets.resendEmail,
      service: authService.resendEmail,
      payload: username,
    }),

  /** Lets the user directory send a code for a new password; `silent` when the code's screen is open already. */
  recoverPassword: (email: string, silent = false, isUpdatePassword = false) =>
    fetch({
      type: types.RECOVER_PASSWORD,
      target: targets.recoverPassword,
      service: authService.recoverPassword,
      payload: email,
      injections: {
        withPostSuccess: dispatch => {
          const params = { email, isUpdatePassword };
          if (!silent) dispatch(navigate({ routeName: 'RecoverPasswordCodeVerification', params }));
        },
      },
    }),

  setNewPassword: (email: string, password: string, code: string, isUpdatePassword = false) =>
    fetch({
      type: types.VERIFY_RECOVER_PASSWORD_CODE,
      target: targets.recoverPasswordSendCode,
      service: authService.setNewPassword,
      payload: { email, password, code },
      injections: {
        withPostSuccess: dispatch => {
          dispatch(navigate({ routeName: 'PasswordRecoverySuccess', params: { isUpdatePassword } }));
        },
      },
    }),
};
