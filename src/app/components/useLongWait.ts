import { useEffect, useState } from 'react';

const PATIENCE = 1000;

/** Whether a wait is so long that it should be visible. */
export const useLongWait = (isWaiting: boolean) => {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsLong(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [isWaiting]);
  return isLong;
};
