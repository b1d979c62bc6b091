import type { Thunk } from '../core/actions';
import { endMaintenance } from '../nav/actions';
import { settingsActions } from '../settings/actions';
import { reloadMenu } from './reload';

/** Checks whether the maintenance is over, and returns to the screen before it. */
export const reopen = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const answer = await dispatch(settingsActions.getSettings());
  if (!answer?.ok) return;
  await dispatch(reloadMenu());
  if (!getState().menu.menuListError) dispatch(endMaintenance());
};
