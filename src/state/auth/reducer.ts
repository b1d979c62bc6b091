import type { User } from '@services/models/user';
import { completeState } from '../core/completeState';
import { onLoaded, onReadValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { authTypes } from './types';

interface AuthValues {
  currentUser: User | null;
  /** From the start until the app counts as ready. */
  initialLoading: boolean;
  deepLinkUrl: string | null;
}

const initialState = completeState<AuthValues, 'initialLoading' | 'deepLinkUrl'>(
  { currentUser: null, initialLoading: true, deepLinkUrl: null },
  ['initialLoading', 'deepLinkUrl'],
);

export type AuthState = typeof initialState;

export const authReducer = sliceReducer({
  initialState,
  fetches: [authTypes.LOGIN],
  handlers: {
    [authTypes.FINISH_INITIAL_LOADING]: onLoaded,
    [authTypes.LOGOUT]: onReadValue,
  },
});
