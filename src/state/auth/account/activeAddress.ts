import { INVITED_USER_ID } from '@constants/users';
import { authService } from '@services/auth';
import type { Address } from '@services/models/address';
import type { Thunk } from '../../core/actions';
import { authSlice } from '../slice';

const { SET_RECENT_ADDRESSES, SET_ACTIVE_ADDRESS } = authSlice.actions;

/** Adds an address to the recent ones, unless the customer has saved it. */
const addRecentAddress =
  (address: Address): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { currentUser, addresses } = getState().auth;
    const isSaved = currentUser && addresses.some(({ textAddress }) => textAddress === address.textAddress);
    if (!address.textAddress || isSaved) return;
    const userKey = currentUser?.id ?? INVITED_USER_ID;
    const recent = await authService.updateRecentAddresses(address, userKey);
    if ((getState().auth.currentUser?.id ?? INVITED_USER_ID) === userKey)
      dispatch(SET_RECENT_ADDRESSES(recent));
  };

/** Selects the address for orders, and stores it for the next start unless told otherwise. */
export const setActiveAddress =
  (address: Address, persist = true): Thunk =>
  dispatch => {
    if (persist) authService.setActiveAddress(address);
    dispatch(SET_ACTIVE_ADDRESS(address));
    dispatch(addRecentAddress(address));
  };

/** Restores the address of the last order. */
export const getActiveAddress = (): Thunk<Promise<void>> => async dispatch => {
  const address = await authService.getActiveAddress();
  if (address?.textAddress && address.latitude && address.longitude)
    dispatch(setActiveAddress(address, false));
};

export const getRecentAddresses =
  (userKey: number): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(SET_RECENT_ADDRESSES((await authService.getRecentAddresses())?.[userKey] ?? []));
  };
