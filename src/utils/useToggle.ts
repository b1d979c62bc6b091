import { useCallback, useState } from 'react';

/** Returns a flag, and a function that flips it and never changes. */
export const useToggle = (initial = false) => {
  const [value, setValue] = useState(initial);
  const toggle = useCallback(() => setValue(current => !current), []);
  return [value, toggle] as const;
};
