import type { VoiceShortcut } from './types';

/** Browsers have no voice assistant that accepts shortcuts. */
export const donateVoiceShortcut = (_: VoiceShortcut) => undefined;

export const subscribeToVoiceShortcuts = (_: (activityType: string) => void) => () => undefined;
