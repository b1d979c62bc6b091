import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { WIDTH_DELETE_BUTTON } from './dragging';

/** The row moves half as far as the finger. */
const FRICTION = 2;
/** How far a released row must have been dragged to open, or to close again. */
const THRESHOLD = 40;
/** A row that is let go in haste counts as dragged on for this part of a second. */
const TOSS = 0.05;

const SPRING = { mass: 2, damping: 1000, stiffness: 700, overshootClamping: true };

const restOf = (isOpen: boolean) => {
  'worklet';
  return isOpen ? -WIDTH_DELETE_BUTTON : 0;
};

/** Slides a row to where its button shows, or back, also by the finger. */
export const useSliding = (isOpen: boolean, onRelease: (opens: boolean) => void) => {
  const dragX = useSharedValue(0);

  useEffect(() => {
    dragX.value = withSpring(restOf(isOpen), SPRING);
  }, [isOpen, dragX]);

  const drag = useMemo(
    () =>
      Gesture.Pan()
        .activeOffsetX([-10, 10])
        .onUpdate(({ translationX }) => {
          dragX.value = clamp(restOf(isOpen) + translationX / FRICTION, restOf(true), 0);
        })
        .onEnd(({ translationX, velocityX }) => {
          const distance = (translationX + TOSS * velocityX) / FRICTION;
          const opens = distance < (isOpen ? THRESHOLD : -THRESHOLD);
          dragX.value = withSpring(restOf(opens), SPRING);
          scheduleOnRN(onRelease, opens);
        }),
    [isOpen, onRelease, dragX],
  );
  return { dragX, drag };
};
