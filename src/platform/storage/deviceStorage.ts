import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStorage } from './types';

/** What the device has no room for. It lasts until the app is closed. */
const unwritten = new Map<string, string>();

/** Texts kept on the device, readable by whoever has it open. */
export const deviceStorage: TextStorage = {
  get: async key => unwritten.get(key) ?? AsyncStorage.getItem(key),
  set: async (key, text) => {
    try {
      await AsyncStorage.setItem(key, text);
      unwritten.delete(key);
    } catch {
      unwritten.set(key, text);
    }
  },
  remove: key => {
    unwritten.delete(key);
    return AsyncStorage.removeItem(key);
  },
};
