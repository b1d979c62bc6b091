import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';
import type { TextStorage } from './types';

/** Converts a key for the phone's keychain, which refuses some characters, such as "@" and ":". */
const keychainKey = (key: string) => key.replace(/[^\w.-]/g, '_');

/**
 * The credentials are readable while the phone is locked, because a push message can start the app then. Backups don't
 * copy them to another phone.
 */
const options = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Protected storage for credentials. Phones refuse long texts here, so each secret has a key of its own. */
export const protectedStorage: TextStorage = {
  get: key => getItemAsync(keychainKey(key)),
  set: (key, text) => setItemAsync(keychainKey(key), text, options),
  remove: key => deleteItemAsync(keychainKey(key)),
};
