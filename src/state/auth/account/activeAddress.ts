import { INVITED_USER_ID } from '@constants/users';
import { authService } from '@services/auth';
import { detailsOf, isSameAddress, isSameDoor } from '@services/delivery/addresses';
import type { Address, SavedAddress } from '@services/models/address';
import { changedFields } from '@utils/records';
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

/** Selects the address for orders. */
export const setActiveAddress =
  (address: Address): Thunk =>
  dispatch => {
    dispatch(SET_ACTIVE_ADDRESS(address));
    dispatch(addRecentAddress(address));
  };

/**
 * Returns the saved address from which this one was chosen. Its note may have been changed for one order, and others
 * can be in the same building.
 */
const savedAddressOf = (address: Partial<Address>, addresses: readonly SavedAddress[]) => {
  const atDoor = addresses.filter(
    saved =>
      isSameAddress(saved, address) &&
      detailsOf(saved).apartmentDetails === detailsOf(address).apartmentDetails,
  );
  return atDoor.length > 1 ? atDoor.find(saved => isSameDoor(saved, address)) : atDoor[0];
};

/**
 * Passes a saved address's new flat or note on, if orders go to it now or after the next start. Returns whether they
 * do and its place has changed: then another store may serve it, so the customer must choose anew.
 */
export const correctActiveAddress =
  (before: SavedAddress, after: SavedAddress): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // At a store from a link, the device keeps the customer's own address.
    const kept = await authService.getActiveAddress();
    const { activeAddress, addresses } = getState().auth;
    const isKept = kept !== null && savedAddressOf(kept, addresses)?.id === before.id;
    const isActive = savedAddressOf(activeAddress, addresses)?.id === before.id;
    if (!isSameAddress(before, after)) return isKept || isActive;
    const changes = changedFields(detailsOf(before), detailsOf(after));
    if (isKept) authService.setActiveAddress({ ...kept, ...changes });
    if (isActive) dispatch(SET_ACTIVE_ADDRESS({ ...activeAddress, ...changes }));
    return false;
  };

/** Restores the address of the last order. */
export const getActiveAddress = (): Thunk<Promise<void>> => async dispatch => {
  const address = await authService.getActiveAddress();
  if (address?.textAddress && address.latitude && address.longitude) dispatch(setActiveAddress(address));
};

export const getRecentAddresses =
  (userKey: number): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(SET_RECENT_ADDRESSES((await authService.getRecentAddresses())?.[userKey] ?? []));
  };
