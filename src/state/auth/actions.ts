/*
 * Merges the action groups of the account and session folders with some actions of the slice into
 * one object, so that callers find what concerns the customer in one place. Thunks and plain
 * actions stand side by side; both go through dispatch alike. The groups are spread in first and
 * single names follow, so a key that occurs twice takes its last value without a warning at run
 * time.
 */
import type { Thunk } from '../core/actions';
import { getActiveAddress, getRecentAddresses, setActiveAddress } from './account/activeAddress';
import { addresses } from './account/addresses';
import { companies } from './account/companies';
import { getCoupons } from './account/coupons';
import { setLegalAge } from './account/legalAge';
import { profile } from './account/profile';
import { savedCards } from './account/savedCards';
import { closeTutorial, getReadTutorial } from './account/tutorial';
import { redirectWithAddress, showMaintenance } from './session/firstScreens';
import { guests } from './session/guest';
import { links } from './session/links';
import { signIns } from './session/signIn';
import { signOuts } from './session/signOut';
import { signUps } from './session/signUp';
import { resendEmail } from './session/signUpCode';
import { startUp } from './session/startUp';
import { getUserInfo } from './session/userInfo';
import { authSlice } from './slice';

const { actions: plain } = authSlice;

/** All actions that concern the customer's account. */
export const authActions = {
  ...startUp,
  ...links,
  ...signOuts,
  ...signIns,
  ...signUps,
  ...guests,
  ...profile,
  ...addresses,
  ...savedCards,
  ...companies,
  resendEmail,
  getUserInfo,
  getCoupons,
  getActiveAddress,
  getRecentAddresses,
  setActiveAddress,
  setLegalAge,
  getReadTutorial,
  closeTutorial,
  redirectWithAddress,
  showMaintenance,
  setDeepLinkUrl: plain.SET_DEEP_LINK_URL,
  setLoginAddress: plain.SET_LOGIN_ADDRESS,

  // A single target needs just one plain action, so there is no thunk here as there is in the next
  // two.
  cleanCardInscription: () => plain.CLEAR_TARGET_VALUES('cardInscription'),
  // Two targets belong to one step, and each takes a dispatch of its own.
  clearCode: (): Thunk => dispatch => {
    dispatch(plain.CLEAR_TARGET_VALUES('verification'));
    dispatch(plain.CLEAR_TARGET_VALUES('resendEmail'));
  },
  clearResetPassword: (): Thunk => dispatch => {
    dispatch(plain.CLEAR_TARGET_VALUES('recoverPasswordVerification'));
    dispatch(plain.CLEAR_TARGET_VALUES('recoverPassword'));
  },
};
