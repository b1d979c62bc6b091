import type { Address } from '@services/models/address';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import type { AuthState, GuestRedirect, LinkParams } from './reducer';
import { targets } from './targets';
import { authTypes as types } from './types';

const { set } = sliceActions<AuthState>();

const clear = (target: keyof AuthState) => ({ type: types.CLEAR_TARGET_VALUES, target });

/** Actions that only write values of the slice. */
export const plain = {
  setDeepLinkUrl: (url: string | null) => set(types.SET_DEEP_LINK_URL, targets.deepLinkUrl, url),
  setDeepLinkParams: (params: LinkParams) => set(types.SET_DEEP_LINK_PARAMS, targets.deepLinkParams, params),

  /** Says where a guest goes on after signing in. */
  setRedirectGuestUser: (redirect: GuestRedirect) =>
    set(types.SET_REDIRECT_GUEST_USER, targets.redirectGuestUser, redirect),
  deleteRedirectGuestUser: () => set(types.DELETE_REDIRECT_GUEST_USER, targets.redirectGuestUser, null),

  setLoginAddress: (address: Address) => set(types.SET_LOGIN_ADDRESS, targets.loginAddress, address),

  cleanCardInscription: () => clear(targets.cardInscription),
  clearCode: (): Thunk => dispatch => {
    dispatch(clear(targets.sendCode));
    dispatch(clear(targets.resendEmail));
  },
  clearResetPassword: (): Thunk => dispatch => {
    dispatch(clear(targets.recoverPasswordSendCode));
    dispatch(clear(targets.recoverPassword));
  },

  /** After a payment, the points that it has left are all that the customer has. */
  updatePoints: (): Thunk => (dispatch, getState) => {
    dispatch({ type: types.UPDATE_CONFIRMED_POINTS, payload: getState().loyalties.unconfirmedPoints });
  },
};
