import { requireOptionalNativeModule } from 'expo';
import type { VoiceShortcut } from './types';

/** Only iPhones have it. */
const assistant = requireOptionalNativeModule<{ donate: (shortcut: VoiceShortcut) => Promise<void> }>(
  'VoiceShortcut',
);

/** Offers the shortcut to the voice assistant, where there is one; nothing depends on it. */
export const donateVoiceShortcut = (shortcut: VoiceShortcut) => {
  assistant?.donate(shortcut).catch(() => undefined);
};
