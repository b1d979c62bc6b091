import { outsideServices } from '../outsideServices';
import { firebaseRemoteConfig } from './firebase';
import { localRemoteConfig } from './local';

export const remoteConfig = outsideServices.firebase ? firebaseRemoteConfig : localRemoteConfig;
