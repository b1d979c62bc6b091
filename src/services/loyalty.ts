/*
 * Requests the rewards and levels of the points programme from the backend, and keeps on the
 * device whether its announcement was shown.
 */
import { deviceRecord } from '@platform/storage';
import { oneOf } from '@utils/shapes';
import type * as wire from '@wire/loyalty';
import { api, headers } from './http/clients';

/** Whether this device has announced the points programme. The record survives a sign-out. */
const oldUsersDialog = deviceRecord('@LoyaltySettings:loyaltyOldUsersDialogWasShown', oneOf([true, false]));

export const loyaltyService = {
  getLoyalties: (storeId?: number) => api.get<wire.Reward[]>('/loyalties', { store_id: storeId }),
  // Without an external id, or with an empty one, the request gets no options and so no user
  // header from here.
  getLoyaltyLevels: (externalId?: string) =>
    api.get<wire.LoyaltyLevel[]>(
      '/loyalty_levels',
      undefined,
      externalId ? { headers: { [headers.X_USERID]: externalId } } : undefined,
    ),
  getOldUsersDialogWasShown: oldUsersDialog.get,
  setOldUsersDialogWasShown: oldUsersDialog.set,
};
