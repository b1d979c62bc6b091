import type { PushRecord } from '@platform/push/types';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, putting } from '../core/reducers';

interface PushNotificationsValues {
  /** The messages that have arrived and haven't been opened. */
  unreadNotifications: readonly PushRecord[];
  /** The messages that the customer has opened since the app's start. */
  readNotifications: readonly PushRecord[];
  token: string | null;
  /** The backend's answer to the latest change of the device's token. */
  user: unknown;
}

const initialState = completeState<
  PushNotificationsValues,
  'unreadNotifications' | 'readNotifications' | 'token'
>({ unreadNotifications: [], readNotifications: [], token: null, user: null }, [
  'unreadNotifications',
  'readNotifications',
  'token',
]);

type PushNotificationsState = typeof initialState;

export const pushNotificationsSlice = createSlice({
  name: '@@PUSH_NOTIFICATIONS',
  initialState,
  reducers: {
    REGISTER: putting<PushNotificationsState>()('token'),
    NOTIFICATION_RECEIVED: (
      state: Assignable<PushNotificationsState>,
      { payload }: PayloadAction<PushRecord>,
    ) => {
      if (!payload.userInteraction) state.unreadNotifications = [...state.unreadNotifications, payload];
      else {
        state.unreadNotifications = state.unreadNotifications.filter(({ id }) => id !== payload.id);
        state.readNotifications = [...state.readNotifications, payload];
      }
    },
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@PUSH_NOTIFICATIONS')),
});

export const pushNotificationsFetches = fetchesOf<PushNotificationsState>()('@@PUSH_NOTIFICATIONS', {
  UPDATE_TOKEN: { target: 'user', changes: [] },
  DELETE_TOKEN: { target: 'user', changes: [] },
});
