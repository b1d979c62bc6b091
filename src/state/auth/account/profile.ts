import { authService } from '@services/auth';
import { denormalizeUpdateUser, type ProfileValues } from '@services/auth/normalisers';
import { errorRecordOf } from '@services/http/response';
import { keysToCamelCase } from '@utils/keyCase';
import type { FetchHooks, Thunk } from '../../core/actions';
import { tellFailure } from '../../dialog/failures';
import { pop } from '../../nav/actions';
import { closingOfScreen } from '../../nav/closing';
import { getUserInfo } from '../session/userInfo';
import { authFetches, sessionFetches } from '../slice';

interface Extra {
  injections?: Pick<FetchHooks<unknown>, 'withPostSuccess' | 'withPostFailure'>;
}

/** What the app itself has added to the customer's record outlives the change. */
const updateUser =
  (values: ProfileValues, { injections }: Extra = {}): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      authFetches.UPDATE_USER({
        service: authService.updateUser,
        payload: { values: denormalizeUpdateUser(values), complementaryValues: values },
        successSelector: ({ data }) => {
          const { socialLogin, method } = getState().auth.currentUser ?? {};
          return { ...keysToCamelCase(data), socialLogin, method };
        },
        failureSelector: ({ data, problem }) => errorRecordOf(data) ?? problem,
        injections,
      }),
    );

export const profile = {
  updateUser,

  updateUserData:
    (values: ProfileValues): Thunk<Promise<unknown>> =>
    dispatch =>
      dispatch(
        updateUser(values, {
          injections: { withPostSuccess: dispatch(closingOfScreen()), withPostFailure: tellFailure },
        }),
      ),

  /** Takes the password along, which is checked first. */
  updateUserPhone:
    (values: Required<Pick<ProfileValues, 'phone' | 'password' | 'email'>>): Thunk<Promise<unknown>> =>
    dispatch => {
      const closeScreen = dispatch(closingOfScreen());
      return dispatch(
        updateUser(values, {
          injections: {
            withPostSuccess: () => {
              dispatch(getUserInfo());
              closeScreen();
            },
          },
        }),
      );
    },

  /** Confirms a new phone number, and leaves for the screen before the one where it was typed. */
  sendCodePhoneUpdate:
    (code: string, username: string): Thunk<Promise<unknown>> =>
    dispatch =>
      dispatch(
        sessionFetches.SEND_CODE({
          service: authService.sendCodePhoneUpdate,
          payload: { code, username },
          injections: { withPostSuccess: dispatch(closingOfScreen(pop({ n: 2 }))) },
        }),
      ),

  resendEmailUpdatePhone: (username: string, password?: string) =>
    sessionFetches.RESEND_EMAIL({
      service: authService.resendEmailPhoneUpdate,
      payload: { username, password },
    }),

  updatePassword:
    (passwords: { newPassword: string; oldPassword: string }, userName: string): Thunk<Promise<unknown>> =>
    dispatch =>
      dispatch(
        authFetches.UPDATE_PASSWORD({
          service: authService.updatePassword,
          payload: { ...passwords, userName },
          injections: { withPostSuccess: dispatch(closingOfScreen()) },
        }),
      ),
};
