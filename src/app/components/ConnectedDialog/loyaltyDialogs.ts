/** The dialogs of the points programme. */
export { CrustoPointsGuest } from './components/CrustoPointsGuest';
export { LoyaltyOldUsersDialog } from './components/LoyaltyOldUsersDialog';
export { ShareWithFriendsDialog } from './components/ShareWithFriendsDialog';
