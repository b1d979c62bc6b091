import { useEffect, useState } from 'react';

/** The pause in milliseconds. */
const REST = 400;

/**
 * Whether a newly shown view accepts presses. It ignores them at first, because a double press on the button before
 * would hit whatever is in the same place.
 */
export const useRest = () => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), REST);
    return () => clearTimeout(timer);
  }, []);
  return isOver;
};
