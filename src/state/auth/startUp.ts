import { apiSetup } from '@services/http/setup';
import type { Thunk } from '../core/actions';
import { reset } from '../nav/actions';
import { resetToHome } from '../nav/resets';
import { getCurrentRouteName } from '../nav/selectors';
import { authTypes } from './types';

/** The start is over: what waits for the app to be ready may run. */
export const setAppReady = (): Thunk => dispatch => {
  dispatch({ type: authTypes.FINISH_INITIAL_LOADING, target: 'initial' });
};

/** The backend is closed. While the app starts, and once the screen shows, that is no news. */
const showMaintenance = (): Thunk => (dispatch, getState) => {
  const { auth, nav } = getState();
  if (auth.initialLoading || getCurrentRouteName(nav) === 'Maintenance') return;
  dispatch(reset({ index: 0, actions: [{ routeName: 'MainStack', action: { routeName: 'Maintenance' } }] }));
};

export const startUp = {
  setAppReady,
  showMaintenance,

  /** Goes on without anybody signed in. */
  openAsVisitor: (): Thunk => dispatch => {
    dispatch(resetToHome());
    dispatch(setAppReady());
  },

  initialLoading: (): Thunk<Promise<void>> => async dispatch => {
    apiSetup(() => dispatch(showMaintenance()));
    dispatch(startUp.openAsVisitor());
  },
};
