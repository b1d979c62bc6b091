import { Linking, Platform } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  getInitial: () => Linking.getInitialURL(),
  /** A start without a new link has none on phones. */
  forgetInitial: () => undefined,
  subscribe: listener => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async url => {
    await Linking.openURL(url);
  },
  canOpen: async url => Platform.OS !== 'ios' || Linking.canOpenURL(url),
  openSettings: () => {
    Linking.openSettings();
  },
};
