import { BackHandler } from 'react-native';
import type { BackButton } from './types';

/** Android's back button. */
export const backButton: BackButton = {
  subscribe: onBack => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!onBack()) BackHandler.exitApp();
      return true;
    });
    return () => subscription.remove();
  },
  opened: () => undefined,
};
