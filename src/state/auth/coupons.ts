/*
 * Loads used coupons page by page into one growing list, and lets only the latest request write to
 * it.
 */
import { authService } from '@services/auth';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import { ofCustomer } from './customerFetch';
import type { AuthState } from './reducer';
import { targets } from './targets';
import { authTypes as types } from './types';

const { fetch } = sliceActions<AuthState>();

/**
 * Shared by all calls, and never reset.
 */
let requests = 0;

/** Loads a page of the coupons that the customer has used; pages after the first join those before. */
export const getCoupons =
  (page = 1): Thunk<Promise<void>> =>
  (dispatch, getState) => {
    requests += 1;
    const request = requests;
    return dispatch(
      ofCustomer({
        ...fetch({
          type: types.GET_COUPONS,
          target: targets.coupons,
          service: authService.getCoupons,
          payload: page,
          successSelector: ({ data }) => {
            const loaded = keysToCamelCase(data ?? { page: [], next_page: null });
            // Read when the answer arrives: page 2 is put behind the page 1 in the state, while
            // page 1 starts the list afresh.
            const before = page > 1 ? (getState().auth.coupons?.page ?? []) : [];
            return { ...loaded, page: [...before, ...loaded.page] };
          },
        }),
        // After a second call requests is 2, so the first, holding 1, is dropped; otherwise a late
        // page could be joined to the wrong list.
        isOvertaken: () => request !== requests,
      }),
    );
  };
