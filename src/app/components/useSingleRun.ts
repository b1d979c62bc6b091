import { useAppDispatch } from '@state/hooks';
import { leavingOfScreen } from '@state/nav/closing';
import { useRef, useState } from 'react';

/** Runs one request at a time, and none any more once it has closed its screen. */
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
