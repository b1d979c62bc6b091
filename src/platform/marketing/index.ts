import { NativeModules, Platform } from 'react-native';
import { reportLocally } from '../outsideServices';

interface SelligentManager {
  UserLogin: unknown;
  sendEvent: (event: object, onSuccess: () => void, onError: () => void) => void;
  setFirebaseToken: (token: string) => void;
}

/** The service's native module, which only some phone builds contain. */
const selligent: SelligentManager | undefined = NativeModules.SelligentManager;

const ignore = () => undefined;

/** The service that sends marketing messages to customers. Calls have no result, and failed ones aren't repeated. */
export const marketing = {
  sendLoginEvent: (email: string, data: Readonly<Record<string, string>>) => {
    if (selligent) selligent.sendEvent({ email, data, type: selligent.UserLogin }, ignore, ignore);
    else reportLocally('marketing', 'login', { email, data });
  },
  setFirebaseToken: (token: string) => {
    if (Platform.OS === 'android') selligent?.setFirebaseToken(token);
  },
};
