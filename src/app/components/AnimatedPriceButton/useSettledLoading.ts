import { useEffect, useState } from 'react';

const DELAY = 150;

/** Returns the flag with a delay. If it changes again before that, the earlier change applies at once. */
export const useSettledLoading = (loading: boolean) => {
  const [shown, setShown] = useState(loading);
  useEffect(() => {
    const timer = setTimeout(() => setShown(loading), DELAY);
    return () => {
      clearTimeout(timer);
      setShown(loading);
    };
  }, [loading]);
  return shown;
};
