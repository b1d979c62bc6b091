import type { Thunk } from '../core/actions';
import { leaveMaintenance } from '../nav/resets';
import { settingsActions } from '../settings/actions';
import { reloadMenu } from './reload';

/** Looks whether the maintenance is over, and returns to the menu then. */
export const reopen = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const answer = await dispatch(settingsActions.getSettings());
  if (!answer?.ok) return;
  await dispatch(reloadMenu());
  if (!getState().menu.menuListError) dispatch(leaveMaintenance());
};
