import { setStringAsync } from 'expo-clipboard';

/** Lets the customer paste the text elsewhere; where the device refuses, nothing happens. */
export const copyText = (text: string) => {
  setStringAsync(text).catch(() => undefined);
};
