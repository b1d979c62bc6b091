import { useCallback, useRef } from 'react';

/**
 * Returns a function that never changes, but always calls the latest callback. Components that receive it needn't
 * render again.
 */
export const useLatestCallback = <Args extends unknown[], Result>(callback: (...args: Args) => Result) => {
  const latest = useRef(callback);
  latest.current = callback;
  return useCallback((...args: Args) => latest.current(...args), []);
};
