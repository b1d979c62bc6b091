import { ADDRESS_TYPES } from '@constants/delivery';
import { authService } from '@services/auth';
import { type AddressValues, normalizeUserAddress, normalizeUserAddresses } from '@services/auth/normalisers';
import type { ApiResponse } from '@services/http/response';
import type { AddressKind, SavedAddress } from '@services/models/address';
import type { SavedAddress as SavedAddressRecord } from '@wire/users';
import type { Thunk } from '../../core/actions';
import { tellFailure } from '../../dialog/failures';
import { back, push, replace } from '../../nav/actions';
import { leavingOfScreen } from '../../nav/closing';
import { getCurrentRouteName } from '../../nav/selectors';
import { isPayingSelector } from '../../payment/selectors';
import { authFetches, authSlice } from '../slice';
import { correctActiveAddress } from './activeAddress';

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

/**
 * Saves an address, moves it to the end of the list, and closes its form. If orders went to it and its place has
 * changed, the customer is asked next where to order, on whatever screen that is.
 */
const save =
  <Values extends AddressValues>(
    request: typeof CREATE_ADDRESS | typeof UPDATE_ADDRESS,
    service: (values: Values) => Promise<ApiResponse<SavedAddressRecord>>,
    values: Values,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = dispatch(leavingOfScreen());
    const before = getState().auth.addresses.find(({ id }) => id === values.id);
    const answer = await dispatch(
      request({
        service,
        payload: values,
        successSelector: ({ data }, { auth }) =>
          auth.currentUser && { ...auth.currentUser, address: normalizeUserAddress(data) },
      }),
    );
    dispatch(tellFailure(answer));
    if (!answer?.ok) return;
    const address = normalizeUserAddress(answer.data);
    const hasMoved = before && (await dispatch(correctActiveAddress(before, address)));
    const list = [...getState().auth.addresses.filter(({ id }) => id !== address.id), address];
    dispatch(updateAddresses(list, enabledKinds(list)));
    const question = { routeName: 'EditAddress', params: { address } } as const;
    if (!hasLeft()) dispatch(hasMoved ? replace(question) : back());
    else if (hasMoved && !isPayingSelector(getState())) {
      // Two such screens would share what is found near one of their addresses.
      const isAsking = getCurrentRouteName(getState().nav) === 'EditAddress';
      dispatch(isAsking ? replace(question) : push(question));
    }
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

  createAddress: (values: AddressValues) => save(CREATE_ADDRESS, authService.createAddress, values),

  updateAddress: (values: AddressValues & { id: number }) =>
    save(UPDATE_ADDRESS, authService.updateAddress, values),

  /** Deletes an address. The promise resolves when the backend has answered. */
  deleteAddress:
    ({ id }: Pick<SavedAddress, 'id'>): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const answer = await dispatch(DELETE_ADDRESS({ service: authService.deleteAddress, payload: id }));
      dispatch(tellFailure(answer));
      if (!answer?.ok) return;
      const { addresses, enabledAddressKinds } = getState().auth;
      const freed = addresses.filter(address => address.id === id).map(({ kind }) => kind);
      const list = addresses.filter(address => address.id !== id);
      dispatch(updateAddresses(list, [...enabledAddressKinds, ...freed]));
    },
};
