/*
 * Loads, creates, changes and deletes the customer's saved addresses, and keeps the list of kinds
 * still free in step with them. Creating and updating share one path: save sends the request, then
 * storeAddress writes the answer to the customer's record and to the list. Deleting works on the
 * list in the state, without loading it again. The requests pass through ofCustomer, so an answer
 * that arrives after a change of customer is dropped.
 */
import { authService } from '@services/auth';
import { type AddressValues, normalizeUserAddress, normalizeUserAddresses } from '@services/auth/normalisers';
import type { ApiResponse } from '@services/http/response';
import type { AddressKind, SavedAddress } from '@services/models/address';
import type { SavedAddress as SavedAddressRecord } from '@wire/users';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import { tellFailure } from '../dialog/failures';
import { closingOfScreen } from '../nav/closing';
import { ofCustomer } from './customerFetch';
import type { AuthState } from './reducer';
import { targets } from './targets';
import { authTypes as types } from './types';

const { set, fetch } = sliceActions<AuthState>();

/** Each kind serves one saved address. */
const addressKinds: readonly AddressKind[] = ['home', 'work', 'couple', 'other'];

/**
 * Keeps the order of addressKinds: saved "other" and "home" leave "work" and "couple". An empty
 * list leaves all four.
 */
const enabledKinds = (addresses: readonly Pick<SavedAddress, 'kind'>[]) =>
  addressKinds.filter(kind => !addresses.some(address => address.kind === kind));

const setKinds = (kinds: readonly AddressKind[]) =>
  set(types.SET_ADDRESSES_KINDS, targets.enabledAddressKinds, kinds);

/**
 * Nothing here checks that the kinds fit the list; the caller has to work out both from the same
 * addresses.
 */
const updateAddresses =
  (addresses: readonly SavedAddress[], kinds: readonly AddressKind[]): Thunk =>
  dispatch => {
    dispatch(set(types.UPDATE_ADDRESSES, targets.addresses, addresses));
    dispatch(setKinds(kinds));
  };

/** The address last saved ends the list, and is the customer's own from now on. */
const storeAddress =
  (type: string, address: SavedAddress): Thunk =>
  (dispatch, getState) => {
    const { currentUser, addresses } = getState().auth;
    // Without a current user the value stays null, so no record is made up from an address alone.
    dispatch(set(type, targets.user, currentUser && { ...currentUser, address }));
    // Dropping the same id first lets one line serve both cases: ids 1, 2, 3 with 2 saved again
    // become 1, 3, 2, while a new id 4 gives 1, 2, 3, 4.
    const list = [...addresses.filter(({ id }) => id !== address.id), address];
    dispatch(updateAddresses(list, enabledKinds(list)));
  };

/** Saves an address and closes its form. */
const save =
  <Values extends AddressValues>(
    type: 'CREATE_ADDRESS' | 'UPDATE_ADDRESS',
    service: (values: Values) => Promise<ApiResponse<SavedAddressRecord>>,
    values: Values,
  ): Thunk<Promise<void>> =>
  dispatch => {
    // Obtained before the request starts, and called on success alone, so a refused address
    // doesn't close the form through it.
    const closeScreen = dispatch(closingOfScreen());
    return dispatch(
      ofCustomer({
        type: types[type],
        target: targets.user,
        service,
        payload: values,
        injections: {
          withSuccess: (_, { data }) => {
            // The success action is dispatched by storeAddress itself, under a name built from the
            // type: "CREATE_ADDRESS" gives CREATE_ADDRESS_SUCCESS. An answer without data stores
            // nothing, yet still closes the form.
            if (data) dispatch(storeAddress(types[`${type}_SUCCESS`], normalizeUserAddress(data)));
            closeScreen();
          },
          withPostFailure: tellFailure,
        },
      }),
    );
  };

export const addresses = {
  getUserAddresses: () =>
    ofCustomer(
      fetch({
        type: types.GET_USER_ADDRESSES,
        target: targets.addresses,
        service: authService.getUserAddresses,
        successSelector: ({ data = [] }) => normalizeUserAddresses(data),
        injections: {
          // Takes the kinds from the answer itself, as enabledKinds needs no other field; no data
          // counts as no addresses, which frees every kind.
          withPostSuccess: (dispatch, { data = [] }) => {
            dispatch(setKinds(enabledKinds(data)));
          },
        },
      }),
    ),

  createAddress: (values: AddressValues) => save('CREATE_ADDRESS', authService.createAddress, values),

  updateAddress: (values: AddressValues & { id: number }) =>
    save('UPDATE_ADDRESS', authService.updateAddress, values),

  /** Resolves once the address is gone, or has been refused to go. */
  deleteAddress: ({ id }: Pick<SavedAddress, 'id'>) =>
    ofCustomer({
      type: types.DELETE_ADDRESS,
      target: targets.removeAddress,
      service: authService.deleteAddress,
      payload: id,
      injections: {
        withSuccess: (dispatch, _, { auth }) => {
          // Has to look at the list that still holds the address, since only there its kind can be
          // found. An unknown id frees nothing.
          const freed = auth.addresses.filter(address => address.id === id).map(({ kind }) => kind);
          const list = auth.addresses.filter(address => address.id !== id);
          // Freed kinds go to the end: with "couple" and "other" free, deleting "home" gives
          // "couple", "other", "home".
          dispatch(updateAddresses(list, [...auth.enabledAddressKinds, ...freed]));
        },
        withPostFailure: tellFailure,
      },
    }),
};
