/*
 * Sets up examples of the loyalty and invitation dialogs. Where a dialog depends on the store, a
 * thunk passed to opening sets the value: the flag for levels, or a user with an invitation code.
 * The two guest examples use the same dialog and differ in that flag alone.
 */
import { authFetches } from '@state/auth/slice';
import type { Thunk } from '@state/core/actions';
import { crustoPointsGuest } from '@state/loyalties/dialogs';
import { settingsActions } from '@state/settings/actions';
import { sampleUser } from '../../test/samples';
import { opening } from '../opening';

const showLevels =
  (showLoyalty: boolean): Thunk =>
  (dispatch, getState) => {
    // Spreads the present values, so the action carries the other remote settings along with the
    // changed flag.
    const { remoteConfigValues } = getState().settings;
    dispatch(settingsActions.setRemoteConfigValues({ ...remoteConfigValues, showLoyalty }));
  };

const signIn: Thunk = dispatch => {
  dispatch(authFetches.USER_INFO.success(sampleUser({ invitationCode: 'ANA10' })));
};

export const examples = {
  'Points without an account': opening(crustoPointsGuest, showLevels(false)),
  'The same with levels': opening(crustoPointsGuest, showLevels(true)),
  'Levels announced': opening(() => ({ dialogType: 'loyaltyOldUsers' })),
  'Invite friends': opening(() => ({ dialogType: 'shareWithFriends' }), signIn),
};
