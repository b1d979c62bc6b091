import { fadeAnimation } from '@theme/animations';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

const DURATION = 150;

/** Returns whether a spinner replaces the text, and the progress of the transition between them. */
export const useFadingSpinner = (loading: boolean) => {
  const [opacity] = useState(() => new Animated.Value(1));
  const [isSpinning, setIsSpinning] = useState(loading);

  useEffect(() => {
    const fade = fadeAnimation(opacity, loading === isSpinning ? 1 : 0, DURATION);
    fade.start(({ finished }) => finished && setIsSpinning(loading));
    return () => fade.stop();
  }, [loading, isSpinning, opacity]);

  return { isSpinning, opacity };
};
