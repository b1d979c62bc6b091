import { WINDOW_HEIGHT } from '@constants/device';
import { CardAnimationContext } from '@react-navigation/stack';
import { useContext, useEffect, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { risingBy } from './rising';

const SETTLING = 1000;

/** Lets a sheet slide in by its own height. When its size is final, the distance above its content is reported. */
export const useModalWrapper = (updateGestureResponseDistance?: (distance: number) => void) => {
  const height = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const card = useContext(CardAnimationContext);
  const [distance, setDistance] = useState(WINDOW_HEIGHT);

  useEffect(() => () => clearTimeout(timer.current), []);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { y, height: newHeight } = nativeEvent.layout;
    height.current = newHeight;
    setDistance(y + newHeight);
    timer.current ??= setTimeout(() => {
      timer.current = undefined;
      // From now on the sheet follows the finger that pulls it down.
      setDistance(WINDOW_HEIGHT);
      updateGestureResponseDistance?.(WINDOW_HEIGHT - height.current);
    }, SETTLING);
  };

  const rising = useMemo(
    () => card && { transform: [{ translateY: risingBy(distance, card) }] },
    [card, distance],
  );

  return { onLayout, rising };
};
