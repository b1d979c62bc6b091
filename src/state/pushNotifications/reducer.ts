import type { PushRecord } from '@platform/push/types';
import { completeState } from '../core/completeState';
import { onAppend, onReadValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { pushNotificationsTypes } from './types';

interface PushNotificationsValues {
  /** The notifications that the customer has opened during this run. */
  readNotifications: readonly PushRecord[];
  token: string | null;
  /** The backend's answer to the last change of the device's token. */
  user: unknown;
}

const initialState = completeState<PushNotificationsValues, 'readNotifications' | 'token'>(
  { readNotifications: [], token: null, user: null },
  ['readNotifications', 'token'],
);

export type PushNotificationsState = typeof initialState;

export const pushNotificationsReducer = sliceReducer({
  initialState,
  fetches: [pushNotificationsTypes.UPDATE_TOKEN, pushNotificationsTypes.DELETE_TOKEN],
  handlers: {
    [pushNotificationsTypes.REGISTER]: onReadValue,
    [pushNotificationsTypes.NOTIFICATION_RECEIVED]: onAppend,
  },
});
