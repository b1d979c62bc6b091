import { getGuestToken, getTokens, setGuestToken, setTokens } from '../directory/credentials';
import { account } from './account';
import { cards } from './cards';
import { deviceRecords } from './deviceRecords';
import { records } from './records';
import { session } from './session';

/** Everything about the customer's account: the user directory, the backend and what the device keeps. */
export const authService = {
  ...session,
  ...account,
  ...records,
  ...cards,
  ...deviceRecords,
  getTokens,
  setTokens,
  getGuestToken,
  setGuestToken,
};
