import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

const DURATION = 2000;

/** The curve ends slightly below 1, so its end is set here. */
const easing = (time: number) => (time === 1 ? 1 : Easing.out(Easing.exp)(time));

/** Returns a number that counts up to `target`: first from 0, and later from the displayed value. */
export const useCountUp = (target: number) => {
  const [value] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);

  useEffect(() => {
    const listener = value.addListener(moved => setShown(Math.round(moved.value)));
    return () => value.removeListener(listener);
  }, [value]);

  useEffect(() => {
    // The native driver can't animate a text.
    const run = Animated.timing(value, {
      toValue: target,
      duration: DURATION,
      easing,
      useNativeDriver: false,
    });
    run.start();
    return () => run.stop();
  }, [value, target]);

  return shown;
};
