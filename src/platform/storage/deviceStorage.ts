import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStorage } from './types';

/** The texts that the device had no space for. They last until the app is closed. */
const unwritten = new Map<string, string>();

/** Ordinary storage, which anybody who can unlock the device can read. */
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
