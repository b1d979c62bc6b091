import { NativeModules, Platform } from 'react-native';
import { reportLocally } from '../outsideServices';

interface SelligentManager {
  UserLogin: unknown;
  sendEvent: (event: object, onSuccess: () => void, onError: () => void) => void;
  setFirebaseToken: (token: string) => void;
}

/** Only in phone builds that have the marketing service's own code. */
const selligent: SelligentManager | undefined = NativeModules.SelligentManager;

const ignore = () => undefined;

/** The service that writes to customers. Nobody waits for it, and what fails isn't tried again. */
export const marketing = {
  sendLoginEvent: (email: string, data: Readonly<Record<string, string>>) => {
    if (selligent) selligent.sendEvent({ email, data, type: selligent.UserLogin }, ignore, ignore);
    else reportLocally('marketing', 'login', { email, data });
  },
  setFirebaseToken: (token: string) => {
    if (Platform.OS === 'android') selligent?.setFirebaseToken(token);
  },
};
