import { AppState, type AppStateStatus, Platform } from 'react-native';

/** Whether the app's timers stand still. Apps on phones stop in the background, browsers often don't. */
const stopsTimers = (state: AppStateStatus) => state === 'background' && Platform.OS !== 'web';

export const background = {
  /** Whether the app is in the background, where its timers stop while answers still arrive for some seconds. */
  isAway: () => stopsTimers(AppState.currentState),
  /** Whether the customer is in another app or, in a browser, looks at another tab. */
  isHidden: () => AppState.currentState === 'background',
  /**
   * Calls the listener when the app goes to the background or, in a browser, its tab does. A phone's browser may stop
   * the tab there, and load it anew later. Returns the function that unsubscribes.
   */
  onLeave: (listener: () => void) => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'background') listener();
    });
    return () => subscription.remove();
  },
  /** Waits until an app in the background is active again. Only then can it open another app. */
  end: async () => {
    if (!background.isAway()) return;
    await new Promise<void>(resolve => {
      const subscription = AppState.addEventListener('change', state => {
        if (state !== 'active') return;
        subscription.remove();
        resolve();
      });
    });
  },
};
