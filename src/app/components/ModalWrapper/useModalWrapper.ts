import { WINDOW_HEIGHT } from '@constants/device';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

const MEASURE_DELAY = 1000;

/** Tells how much of the screen lies above the content, once the content's size has settled. */
export const useModalWrapper = (updateGestureResponseDistance?: (distance: number) => void) => {
  const viewRef = useRef<View>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const onLayout = () => {
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      viewRef.current?.measure((_x, _y, _width, height) =>
        updateGestureResponseDistance?.(WINDOW_HEIGHT - height),
      );
    }, MEASURE_DELAY);
  };

  return { viewRef, onLayout };
};
