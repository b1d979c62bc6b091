import { authService } from '@services/auth';
import { keysToCamelCase } from '@utils/keyCase';
import { authFetches } from '../slice';

/** Loads a page of the coupons that the customer has used; pages after the first join those before. */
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
