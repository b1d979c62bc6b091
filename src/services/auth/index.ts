import {
  getGuestToken,
  getTokens,
  removeEndedTokens,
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

/** All operations on the customer's account: those of the user directory and the backend, and the device's records. */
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
  removeEndedTokens,
};
