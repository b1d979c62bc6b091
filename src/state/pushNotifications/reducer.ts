import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

const initialState = completeState({});

export type PushNotificationsState = typeof initialState;

export const pushNotificationsReducer = sliceReducer({ initialState });
