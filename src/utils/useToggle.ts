import { useCallback, useState } from 'react';

/** A flag and the function that flips it, which stays the same for the component's life. */
export const useToggle = (initial = false) => {
  const [value, setValue] = useState(initial);
  const toggle = useCallback(() => setValue(current => !current), []);
  return [value, toggle] as const;
};
