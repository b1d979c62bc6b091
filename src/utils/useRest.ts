import { useEffect, useState } from 'react';

/** In milliseconds. */
const REST = 400;

/**
 * Whether what has come up takes presses. Not at first: a quick second press on what has led to it would press whatever
 * lies in the same place.
 */
export const useRest = () => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), REST);
    return () => clearTimeout(timer);
  }, []);
  return isOver;
};
