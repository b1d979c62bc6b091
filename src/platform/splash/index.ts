import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** The picture that the phone shows from the start until `hide` is called. */
export const splash = {
  keep: () => {
    preventAutoHideAsync().catch(() => undefined);
  },
  hide: () => {
    hideAsync().catch(() => undefined);
  },
};
