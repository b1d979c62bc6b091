import {
  getGuestToken,
  getTokens,
  removeGuestToken,
  setGuestToken,
  setTokens,
} from '../directory/credentials';
import { getSessionState } from '../directory/renewal';
import { account } from './account';
import { deviceRecords } from './deviceRecords';
import { records } from './records';
import { savedCards } from './savedCards';
import { signIn } from './signIn';

/** Everything about the customer's account: the user directory, the backend and what the device keeps. */
export const authService = {
  ...signIn,
  ...account,
  ...records,
  ...savedCards,
  ...deviceRecords,
  getTokens,
  getSessionState,
  setTokens,
  getGuestToken,
  setGuestToken,
  removeGuestToken,
};
