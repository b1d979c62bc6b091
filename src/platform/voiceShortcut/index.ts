import { requireOptionalNativeModule } from 'expo';
import type { VoiceShortcut } from './types';

interface Assistant {
  donate: (shortcut: VoiceShortcut) => Promise<void>;
  addListener: (
    event: 'onInvoke',
    listener: (invoked: Pick<VoiceShortcut, 'activityType'>) => void,
  ) => { remove: () => void };
}

/** Only iPhones have it. */
const assistant = requireOptionalNativeModule<Assistant>('VoiceShortcut');

/** Offers the shortcut to the voice assistant, where there is one; nothing depends on it. */
export const donateVoiceShortcut = (shortcut: VoiceShortcut) => {
  assistant?.donate(shortcut).catch(() => undefined);
};

/** Tells which shortcut the customer has spoken, the one that opened the app included. */
export const subscribeToVoiceShortcuts = (onInvoke: (activityType: string) => void) => {
  const subscription = assistant?.addListener('onInvoke', ({ activityType }) => onInvoke(activityType));
  return () => subscription?.remove();
};
