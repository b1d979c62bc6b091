import { authService } from '@services/auth';
import { denormalizeUpdateUser, type ProfileValues } from '@services/auth/normalisers';
import type { ApiResponse } from '@services/http/response';
import { keysToCamelCase } from '@utils/keyCase';
import type { FetchAction, Thunk } from '../../core/actions';
import { tellFailure } from '../../dialog/failures';
import { type NavAction, pop } from '../../nav/actions';
import { closingOfScreen } from '../../nav/closing';
import { getUserInfo } from '../session/userInfo';
import { authFetches, sessionFetches } from '../slice';

/** Updates the customer's record, and keeps the fields that only the app knows. */
const updateUser = (values: ProfileValues) =>
  authFetches.UPDATE_USER({
    service: authService.updateUser,
    payload: { values: denormalizeUpdateUser(values), complementaryValues: values },
    successSelector: ({ data }, { auth }) => {
      const { socialLogin, method } = auth.currentUser ?? {};
      return { ...keysToCamelCase(data), socialLogin, method };
    },
  });

/** Sends a screen's form, and closes the screen if the backend accepts it. */
const submit =
  <Body, Argument>(
    request: FetchAction<Body, Argument>,
    close?: NavAction,
  ): Thunk<Promise<ApiResponse<Body> | null>> =>
  async dispatch => {
    const closeScreen = dispatch(closingOfScreen(close));
    const answer = await dispatch(request);
    if (answer?.ok) closeScreen();
    return answer;
  };

export const profile = {
  updateUser,

  updateUserData:
    (values: ProfileValues): Thunk<Promise<void>> =>
    async dispatch => {
      dispatch(tellFailure(await dispatch(submit(updateUser(values)))));
    },

  /** Changes the phone number. The password is checked first, if it is given. */
  updateUserPhone:
    (values: Pick<ProfileValues, 'phone' | 'password' | 'email'>): Thunk<Promise<ApiResponse | null>> =>
    async dispatch => {
      const answer = await dispatch(submit(updateUser(values)));
      if (answer?.ok) dispatch(getUserInfo());
      return answer;
    },

  /** Confirms a new phone number, and returns to the screen before the phone number's. */
  sendCodePhoneUpdate: (code: string, username: string) =>
    submit(
      sessionFetches.SEND_CODE({ service: authService.sendCodePhoneUpdate, payload: { code, username } }),
      pop({ n: 2 }),
    ),

  resendEmailUpdatePhone: (username: string, password?: string) =>
    sessionFetches.RESEND_EMAIL({
      service: authService.resendEmailPhoneUpdate,
      payload: { username, password },
    }),

  updatePassword: (passwords: { newPassword: string; oldPassword: string }, userName: string) =>
    submit(
      authFetches.UPDATE_PASSWORD({
        service: authService.updatePassword,
        payload: { ...passwords, userName },
      }),
    ),
};
