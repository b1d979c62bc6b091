import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that the phone shows while the app starts, from its first moment until `hide`. */
export const splash = {
  keep: () => {
    preventAutoHideAsync().catch(() => undefined);
  },
  hide: () => {
    hideAsync().catch(() => undefined);
  },
};
