import AsyncStorage from '@react-native-async-storage/async-storage';
import type { TextStorage } from './types';

/** Texts kept on the device, readable by whoever has it open. */
export const deviceStorage: TextStorage = {
  get: key => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: key => AsyncStorage.removeItem(key),
};
