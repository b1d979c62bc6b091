import { setStringAsync } from 'expo-clipboard';

/** Copies a text to the clipboard. If the device refuses, nothing happens. */
export const copyText = (text: string) => {
  setStringAsync(text).catch(() => undefined);
};
