import { ADDRESS_TYPES } from '@constants/delivery';
import { authService } from '@services/auth';
import { type AddressValues, normalizeUserAddress, normalizeUserAddresses } from '@services/auth/normalisers';
import type { Success } from '@services/http/response';
import type { AddressKind, SavedAddress } from '@services/models/address';
import type { SavedAddress as SavedAddressRecord } from '@wire/users';
import type { FetchHooks, Thunk } from '../../core/actions';
import { tellFailure } from '../../dialog/failures';
import { closingOfScreen } from '../../nav/closing';
import type { RootState } from '../../rootState';
import { authFetches, authSlice } from '../slice';

const { GET_USER_ADDRESSES, CREATE_ADDRESS, UPDATE_ADDRESS, DELETE_ADDRESS } = authFetches;
const { SET_ADDRESSES_KINDS, UPDATE_ADDRESSES } = authSlice.actions;

const enabledKinds = (addresses: readonly Pick<SavedAddress, 'kind'>[]) =>
  Object.values(ADDRESS_TYPES).filter(kind => !addresses.some(address => address.kind === kind));

const updateAddresses =
  (addresses: readonly SavedAddress[], kinds: readonly AddressKind[]): Thunk =>
  dispatch => {
    dispatch(UPDATE_ADDRESSES(addresses));
    dispatch(SET_ADDRESSES_KINDS(kinds));
  };

/** The address last saved is the customer's own from now on. */
const ownAddress =
  (getState: () => RootState) =>
  ({ data }: Success<SavedAddressRecord>) => {
    const { currentUser } = getState().auth;
    return currentUser && { ...currentUser, address: normalizeUserAddress(data) };
  };

/** The address last saved ends the list, and its form closes. */
const afterSaving = (): Thunk<FetchHooks<SavedAddressRecord>> => (dispatch, getState) => {
  const closeScreen = dispatch(closingOfScreen());
  return {
    withPostSuccess: (_, { data }) => {
      const address = normalizeUserAddress(data);
      const list = [...getState().auth.addresses.filter(({ id }) => id !== address.id), address];
      dispatch(updateAddresses(list, enabledKinds(list)));
      closeScreen();
    },
    withPostFailure: tellFailure,
  };
};

export const addresses = {
  getUserAddresses: () =>
    GET_USER_ADDRESSES({
      service: authService.getUserAddresses,
      successSelector: ({ data }) => normalizeUserAddresses(data),
      injections: {
        withPostSuccess: (dispatch, { data }) => {
          dispatch(SET_ADDRESSES_KINDS(enabledKinds(data)));
        },
      },
    }),

  createAddress:
    (values: AddressValues): Thunk<Promise<unknown>> =>
    (dispatch, getState) =>
      dispatch(
        CREATE_ADDRESS({
          service: authService.createAddress,
          payload: values,
          successSelector: ownAddress(getState),
          injections: dispatch(afterSaving()),
        }),
      ),

  updateAddress:
    (values: AddressValues & { id: number }): Thunk<Promise<unknown>> =>
    (dispatch, getState) =>
      dispatch(
        UPDATE_ADDRESS({
          service: authService.updateAddress,
          payload: values,
          successSelector: ownAddress(getState),
          injections: dispatch(afterSaving()),
        }),
      ),

  /** Resolves once the address is gone, or has been refused to go. */
  deleteAddress:
    ({ id }: Pick<SavedAddress, 'id'>): Thunk<Promise<unknown>> =>
    (dispatch, getState) =>
      dispatch(
        DELETE_ADDRESS({
          service: authService.deleteAddress,
          payload: id,
          injections: {
            withPostSuccess: (_, __, { auth }) => {
              const freed = auth.addresses.filter(address => address.id === id).map(({ kind }) => kind);
              const list = auth.addresses.filter(address => address.id !== id);
              dispatch(updateAddresses(list, [...auth.enabledAddressKinds, ...freed]));
            },
            // It may be gone all the same, if only the answer was lost.
            withPostFailure: async (_, response) => {
              await dispatch(addresses.getUserAddresses());
              const { auth } = getState();
              const isGone = !auth.addressesError && !auth.addresses.some(address => address.id === id);
              if (!isGone) tellFailure(dispatch, response, getState());
            },
          },
        }),
      ),
};
