import { useLatestCallback } from '@utils/useLatestCallback';
import { useCallback, useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { WIDTH_DELETE_BUTTON } from './dragging';

/** The row moves half as far as the finger. */
const FRICTION = 2;
/** How far a released row must have been dragged to open, or to close again. */
const THRESHOLD = 40;
/** A row that is let go in haste counts as dragged on for this part of a second. */
const TOSS = 0.05;

const SPRING = {
  mass: 2,
  damping: 1000,
  stiffness: 700,
  overshootClamping: true,
  useNativeDriver: Platform.OS !== 'web',
};

const restOf = (isOpen: boolean) => (isOpen ? -WIDTH_DELETE_BUTTON : 0);

/** Slides a row to where its button shows, or back, also by the finger. */
export const useSliding = (isOpen: boolean, onRelease: (opens: boolean) => void) => {
  const [dragX] = useState(() => new Animated.Value(0));

  const slide = useCallback(
    (opens: boolean) => Animated.spring(dragX, { ...SPRING, toValue: restOf(opens) }).start(),
    [dragX],
  );

  useEffect(() => slide(isOpen), [isOpen, slide]);

  const drag = useLatestCallback((distance: number) =>
    dragX.setValue(Math.min(0, Math.max(restOf(true), restOf(isOpen) + distance / FRICTION))),
  );

  const release = useLatestCallback((distance: number, velocity: number) => {
    const way = (distance + TOSS * velocity) / FRICTION;
    const opens = way < (isOpen ? THRESHOLD : -THRESHOLD);
    slide(opens);
    onRelease(opens);
  });

  return { dragX, drag, release };
};
