import { VERSION } from '@constants/device';
import { loyaltyService } from '@services/loyalty';
import { menuService } from '@services/menu';
import { isLoggedUserSelector } from '../auth/selectors';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import type { DialogDescriptor } from '../dialog/types';
import type { RootState } from '../rootState';
import { shouldShowLoyalty, shouldShowMemberGetMember } from '../settings/switches';
import { menuSlice } from './slice';

/** Whoever isn't known counts as one. */
const GUEST_KEY = 'guestUserKey';

/** "5.10.0" comes after "5.9.0". */
export const isOlderVersion = (version: string, other: string) => {
  const parts = other.split('.').map(Number);
  const own = version.split('.').map(Number);
  const index = parts.findIndex((part, place) => part !== (own[place] ?? 0));
  return index >= 0 && (own[index] ?? 0) < (parts[index] ?? 0);
};

/** Counts that the prompt is shown, unless it has been as often as it may. */
const countShown = async (
  record: (typeof menuService)['pizzaCouponModal'],
  key: string | number,
  most: number,
) => {
  let isDue = false;
  await record.update(counts => {
    const count = counts?.[key] ?? 0;
    isDue = count < most;
    return { ...counts, [key]: isDue ? count + 1 : count };
  });
  return isDue;
};

const keyOf = ({ auth }: RootState) => auth.currentUser?.id ?? GUEST_KEY;

const shouldShowPizzaCouponModal = async (state: RootState) =>
  state.settings.settings.showAppFreePizzaCouponModal &&
  state.delivery.selectedStore?.open &&
  (await countShown(menuService.pizzaCouponModal, keyOf(state), 2));

const shouldShowShareWithFriends = async (state: RootState) =>
  shouldShowMemberGetMember(state) &&
  state.settings.settings.percentageDiscountPerInvitation &&
  (await countShown(menuService.shareWithFriendsModal, keyOf(state), 3));

/** Once for each device: its customers are told of the points programme. */
const shouldShowOldUsersDialog = async (state: RootState) => {
  if (!shouldShowLoyalty(state) || !isLoggedUserSelector(state)) return false;
  if (await loyaltyService.getOldUsersDialogWasShown()) return false;
  await loyaltyService.setOldUsersDialogWasShown(true);
  return true;
};

/** Settings decide what is due, so that the prompts wait for the end of both requests. */
export const arePromptsReady = ({ settings }: RootState) =>
  !settings.settingsLoading && !settings.remoteConfigValuesLoading;

/** Once for each session: tells customers what they should know before they choose. */
export const getMenuModals = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  if (state.menu.modalsHasBeenShown || !arePromptsReady(state)) return;
  const { settings, settingsError } = state.settings;
  const due: DialogDescriptor[] = [];

  if (settings.checkUpdate && isOlderVersion(VERSION, settings.checkUpdate)) {
    due.push(messageDialogs.updateApp(true));
  }
  if (await shouldShowPizzaCouponModal(state)) due.push(messageDialogs.couponSteps());
  if (await shouldShowShareWithFriends(state)) due.push({ dialogType: 'shareWithFriends' });
  if (await shouldShowOldUsersDialog(state)) due.push({ dialogType: 'loyaltyOldUsers' });
  if (due.length > 0) dispatch(dialogActions.showDialogs(due));
  // Settings that come at a later try may ask for more, such as an update.
  if (!settingsError) dispatch(menuSlice.actions.MODALS_HAS_BEEN_SHOWN());
};
