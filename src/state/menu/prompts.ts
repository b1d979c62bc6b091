import { isPhoneApp, VERSION } from '@constants/device';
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

/** The key for guests and visitors, who count as one customer. */
const GUEST_KEY = 'guestUserKey';

/** Whether a version is older than another. "5.10.0" is newer than "5.9.0". */
export const isOlderVersion = (version: string, other: string) => {
  const parts = other.split('.').map(Number);
  const own = version.split('.').map(Number);
  const index = parts.findIndex((part, place) => part !== (own[place] ?? 0));
  return index >= 0 && (own[index] ?? 0) < (parts[index] ?? 0);
};

/** Counts a prompt as shown. Returns false if it has reached its limit. */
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

/** Whether to announce the points programme, which happens once per device. */
const shouldShowOldUsersDialog = async (state: RootState) => {
  if (!shouldShowLoyalty(state) || !isLoggedUserSelector(state)) return false;
  if (await loyaltyService.getOldUsersDialogWasShown()) return false;
  await loyaltyService.setOldUsersDialogWasShown(true);
  return true;
};

/** Whether both requests for settings have ended, because settings decide which prompts to show. */
export const arePromptsReady = ({ settings }: RootState) =>
  !settings.settingsLoading && !settings.remoteConfigValuesLoading;

/** Shows the menu's prompts, once per session. */
export const getMenuModals = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState();
  if (state.menu.modalsHasBeenShown || !arePromptsReady(state)) return;
  const { settings, settingsError } = state.settings;
  const due: DialogDescriptor[] = [];

  // A browser gets the newest version with the page, and has no store to get it from.
  if (isPhoneApp() && settings.checkUpdate && isOlderVersion(VERSION, settings.checkUpdate)) {
    due.push(messageDialogs.updateApp(true));
  }
  if (await shouldShowPizzaCouponModal(state)) due.push(messageDialogs.couponSteps());
  if (await shouldShowShareWithFriends(state)) due.push({ dialogType: 'shareWithFriends' });
  if (await shouldShowOldUsersDialog(state)) due.push({ dialogType: 'loyaltyOldUsers' });
  if (due.length > 0) dispatch(dialogActions.showDialogs(due));
  // If the settings failed to load, a later attempt may still bring a prompt, such as one for an update.
  if (!settingsError) dispatch(menuSlice.actions.MODALS_HAS_BEEN_SHOWN());
};
