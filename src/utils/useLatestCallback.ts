import { useCallback, useRef } from 'react';

/**
 * A function that stays the same for the component's life and runs the callback of its latest drawing, so that
 * what is given it needn't be drawn again each time.
 */
export const useLatestCallback = <Args extends unknown[], Result>(callback: (...args: Args) => Result) => {
  const latest = useRef(callback);
  latest.current = callback;
  return useCallback((...args: Args) => latest.current(...args), []);
};
