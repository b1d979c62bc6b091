import { getActiveAddress, getRecentAddresses, setActiveAddress } from './activeAddress';
import { addresses } from './addresses';
import { cards } from './cards';
import { companies } from './companies';
import { getCoupons } from './coupons';
import { guests } from './guest';
import { setLegalAge } from './legalAge';
import { links } from './links';
import { plain } from './plain';
import { profile } from './profile';
import { redirectWithAddress, showMaintenance } from './routing';
import { session } from './session';
import { signIns } from './signIn';
import { signUps } from './signUp';
import { startUp } from './startUp';
import { getUserInfo } from './userInfo';

/** What the app can do about its customer. */
export const authActions = {
  ...plain,
  ...startUp,
  ...links,
  ...session,
  ...signIns,
  ...signUps,
  ...guests,
  ...profile,
  ...addresses,
  ...cards,
  ...companies,
  getUserInfo,
  getCoupons,
  getActiveAddress,
  getRecentAddresses,
  setActiveAddress,
  setLegalAge,
  redirectWithAddress,
  showMaintenance,
};
