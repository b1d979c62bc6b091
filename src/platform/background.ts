import { AppState, type AppStateStatus, Platform } from 'react-native';

/** A browser lets a hidden page go on; phones stop the timers of an app that was put away. */
const stopsTimers = (state: AppStateStatus) => state === 'background' && Platform.OS !== 'web';

export const background = {
  /** While the app is away its timers stand still, though answers come in for some seconds. */
  isAway: () => stopsTimers(AppState.currentState),
  /** Gives back how to stop listening. */
  onLeave: (listener: () => void) => {
    const subscription = AppState.addEventListener('change', state => {
      if (stopsTimers(state)) listener();
    });
    return () => subscription.remove();
  },
};
