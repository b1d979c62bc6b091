import { useAppDispatch } from '@state/hooks';
import { leavingOfScreen } from '@state/nav/closing';
import { useRef, useState } from 'react';

/** Returns a function that runs one request at a time, and none after the screen has closed. */
export const useSingleRun = () => {
  const dispatch = useAppDispatch();
  const [isRunning, setIsRunning] = useState(false);
  const isBusy = useRef(false);

  const run = async (request: () => Promise<unknown>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    const hasLeft = dispatch(leavingOfScreen());
    await request();
    if (hasLeft()) return;
    isBusy.current = false;
    setIsRunning(false);
  };

  return { isRunning, run };
};
