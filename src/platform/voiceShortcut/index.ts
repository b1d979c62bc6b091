import { requireOptionalNativeModule } from 'expo';
import type { VoiceShortcut } from './types';

interface Assistant {
  donate: (shortcut: VoiceShortcut) => Promise<void>;
  addListener: (
    event: 'onInvoke',
    listener: (invoked: Pick<VoiceShortcut, 'activityType'>) => void,
  ) => { remove: () => void };
}

/** The native module, which only iPhones have. */
const assistant = requireOptionalNativeModule<Assistant>('VoiceShortcut');

/** Offers a shortcut to Siri, if the phone has it. */
export const donateVoiceShortcut = (shortcut: VoiceShortcut) => {
  assistant?.donate(shortcut).catch(() => undefined);
};

/** Calls the listener when the customer uses a shortcut by voice, also if that has opened the app. */
export const subscribeToVoiceShortcuts = (onInvoke: (activityType: string) => void) => {
  const subscription = assistant?.addListener('onInvoke', ({ activityType }) => onInvoke(activityType));
  return () => subscription?.remove();
};
