import type { VoiceShortcut } from './types';

/** Browsers have no voice assistant that takes any. */
export const donateVoiceShortcut = (_: VoiceShortcut) => undefined;

export const subscribeToVoiceShortcuts = (_: (activityType: string) => void) => () => undefined;
