import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

const DURATION = 2000;

/** The curve alone would end a little before its end. */
const easing = (time: number) => (time === 1 ? 1 : Easing.out(Easing.exp)(time));

/** A number that runs to `target`, first from 0 and later from what shows. */
export const useCountUp = (target: number) => {
  const [value] = useState(() => new Animated.Value(0));
  const [shown, setShown] = useState(0);

  useEffect(() => {
    const listener = value.addListener(moved => setShown(Math.round(moved.value)));
    return () => value.removeListener(listener);
  }, [value]);

  useEffect(() => {
    // It feeds a text, which the native driver can't write.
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
