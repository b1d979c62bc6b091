/*
 * Changes the customer's record, phone number and password, and finds out whether the tutorial is
 * due. updateUser holds the request for the record; updateUserData and updateUserPhone reuse it
 * and add only what happens afterwards. A new number is confirmed by a code in a separate request,
 * which can be asked for again. Forms close through a callback that is obtained before the request
 * starts and runs only on success.
 */
import { INVITED_USER_ID } from '@constants/users';
import { authService } from '@services/auth';
import { denormalizeUpdateUser, type ProfileValues } from '@services/auth/normalisers';
import { keysToCamelCase } from '@utils/keyCase';
import type { FetchHooks, Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import { tellFailure } from '../dialog/failures';
import { pop } from '../nav/actions';
import { closingOfScreen } from '../nav/closing';
import { ofCustomer } from './customerFetch';
import type { AuthState } from './reducer';
import { targets } from './targets';
import { authTypes as types } from './types';
import { getUserInfo } from './userInfo';

const { set, fetch } = sliceActions<AuthState>();

/**
 * Callers may add just these two hooks, so the selectors of updateUser stay the same for all of
 * them.
 */
interface Extra {
  injections?: Pick<FetchHooks<unknown>, 'withPostSuccess' | 'withPostFailure'>;
}

/** What the app itself has added to the customer's record outlives the change. */
const updateUser =
  (values: ProfileValues, { injections }: Extra = {}): Thunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      ofCustomer(
        fetch({
          type: types.UPDATE_USER,
          target: targets.user,
          service: authService.updateUser,
          payload: { values: denormalizeUpdateUser(values), complementaryValues: values },
          // The result replaces the whole record, so socialLogin and method have to be copied over
          // from the old one. That one is read when the answer arrives, and so includes changes
          // made while the request ran.
          successSelector: ({ data }) => {
            const { currentUser } = getState().auth;
            // An answer without a body leaves the record as it was instead of emptying it.
            if (!data) return currentUser;
            return {
              ...keysToCamelCase(data),
              socialLogin: currentUser?.socialLogin,
              method: currentUser?.method,
            };
          },
          // Prefers the body of the refusal, with its keys in camel case like those of the record,
          // and falls back on the kind of problem when there is none.
          failureSelector: ({ data, problem }) => (data ? keysToCamelCase(data) : problem),
          injections,
        }),
      ),
    );

export const profile = {
  updateUser,

  // The closing callback is created while the action is being built, thus before the request is
  // sent.
  updateUserData:
    (values: ProfileValues): Thunk<Promise<void>> =>
    dispatch =>
      dispatch(
        updateUser(values, {
          injections: { withPostSuccess: dispatch(closingOfScreen()), withPostFailure: tellFailure },
        }),
      ),

  /** Takes the password along, which is checked first. */
  updateUserPhone:
    (values: Required<Pick<ProfileValues, 'phone' | 'password' | 'email'>>): Thunk<Promise<void>> =>
    dispatch => {
      const closeScreen = dispatch(closingOfScreen());
      return dispatch(
        updateUser(values, {
          injections: {
            withPostSuccess: () => {
              // Loads the record anew rather than relying on the answer to the update. It isn't
              // awaited, so the screen closes at once.
              dispatch(getUserInfo());
              closeScreen();
            },
          },
        }),
      );
    },

  /** Confirms a new phone number, and leaves for the screen before the one where it was typed. */
  sendCodePhoneUpdate:
    (code: string, username: string): Thunk<Promise<void>> =>
    dispatch =>
      dispatch(
        fetch({
          type: types.SEND_CODE,
          target: targets.sendCode,
          service: authService.sendCodePhoneUpdate,
          payload: { code, username },
          injections: { withPostSuccess: dispatch(closingOfScreen(pop({ n: 2 }))) },
        }),
      ),

  // Has a target of its own, so sending a code again doesn't overwrite the outcome of
  // sendCodePhoneUpdate.
  resendEmailUpdatePhone: (username: string, password?: string) =>
    fetch({
      type: types.RESEND_EMAIL,
      target: targets.resendEmail,
      service: authService.resendEmailPhoneUpdate,
      payload: { username, password },
    }),

  // The user name travels with both passwords in one payload. A refusal leaves the form open, as
  // only success has a hook.
  updatePassword:
    (passwords: { newPassword: string; oldPassword: string }, userName: string): Thunk<Promise<void>> =>
    dispatch =>
      dispatch(
        fetch({
          type: types.UPDATE_PASSWORD,
          target: targets.isPasswordUpdated,
          service: authService.updatePassword,
          payload: { ...passwords, userName },
          injections: { withPostSuccess: dispatch(closingOfScreen()) },
        }),
      ),

  /** Finds out whether the customer has yet to see the tutorial of the pizza builder. */
  getReadTutorial:
    (userId?: number): Thunk<Promise<void>> =>
    async dispatch => {
      // Nothing stored counts as no readers, so the tutorial is shown.
      const readers = (await authService.getReadTutorial()) ?? [];
      // With readers 7 and 9, customer 7 gives false and customer 8 gives true. Without an id the
      // shared one for guests is looked up, so all guests on a device count as one reader.
      const isNew = !readers.includes(userId ?? INVITED_USER_ID);
      dispatch(set(types.SET_READ_TUTORIAL, targets.showTutorial, isNew));
    },
};
