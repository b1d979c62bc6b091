import { moveAnimation } from '@theme/animations';
import { type Ref, useCallback, useImperativeHandle, useState } from 'react';
import { Animated } from 'react-native';

const ANIMATION_DURATION = 50;
const LOOP_ITERATIONS = 3;
const DISTANCE = -8;

export interface Shaker {
  shake: () => void;
}

/** Moves what gets the style `shaking` from side to side, so that it isn't overlooked. */
export const useShaking = (ref?: Ref<Shaker>) => {
  const [position] = useState(() => new Animated.Value(0));

  const shake = useCallback(() => {
    const there = moveAnimation(position, DISTANCE, ANIMATION_DURATION);
    const back = moveAnimation(position, 0, ANIMATION_DURATION);
    Animated.loop(Animated.sequence([there, back]), { iterations: LOOP_ITERATIONS }).start();
  }, [position]);

  useImperativeHandle(ref, () => ({ shake }), [shake]);
  return { shake, shaking: { transform: [{ translateX: position }] } };
};
