import { useEffect, useState } from 'react';

const PATIENCE = 1000;

/** Whether something is waited for so long that this should show. */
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
