import { useCallback, useSyncExternalStore } from 'react';
import { useNavigationHandle } from './NavigationContext';

/** Whether the component's screen is visible, with no other above it. */
export const useIsOnShow = () => {
  const { addListener, isFocused } = useNavigationHandle();
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [addListener('didFocus', onChange), addListener('didBlur', onChange)];
      return () => {
        for (const stop of stops) stop();
      };
    },
    [addListener],
  );
  return useSyncExternalStore(subscribe, isFocused);
};
