import { authService } from '@services/auth';
import { keysToCamelCase } from '@utils/keyCase';
import { authFetches } from '../slice';

/** Loads a page of used coupons. Later pages are added to the list. */
export const getCoupons = (page = 1) =>
  authFetches.GET_COUPONS({
    service: authService.getCoupons,
    payload: page,
    successSelector: ({ data }, { auth }) => {
      const loaded = keysToCamelCase(data);
      const before = page > 1 ? (auth.coupons?.page ?? []) : [];
      return { ...loaded, page: [...before, ...loaded.page] };
    },
  });
