import { useEffect, useState } from 'react';

const DELAY = 150;

/** Follows the flag a moment later; when it changes again before that, the earlier change shows at once. */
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
