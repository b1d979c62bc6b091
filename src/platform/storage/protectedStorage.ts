import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';
import type { TextStorage } from './types';

/** The phone's keychain. It refuses some signs in keys, "@" and ":" among them. */
const keychainKey = (key: string) => key.replace(/[^\w.-]/g, '_');

/** A push message can start the app while the phone is locked. No backup takes credentials to another phone. */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Where credentials are kept. Phones refuse long texts here, so each secret gets a key of its own. */
export const protectedStorage: TextStorage = {
  get: key => getItemAsync(keychainKey(key)),
  set: (key, text) => setItemAsync(keychainKey(key), text, options),
  remove: key => deleteItemAsync(keychainKey(key)),
};
