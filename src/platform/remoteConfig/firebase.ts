import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import type { RemoteConfig } from './types';

export const firebaseRemoteConfig: RemoteConfig = {
  fetchValues: async defaults => {
    const remoteConfig = getRemoteConfig();
    remoteConfig.defaultConfig = { ...defaults };
    await fetchAndActivate(remoteConfig);
    return Object.fromEntries(
      Object.entries(getAll(remoteConfig)).map(([name, value]) => [name, value.asString()]),
    );
  },
};
