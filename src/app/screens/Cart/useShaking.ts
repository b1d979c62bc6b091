import { moveFocusTo } from '@platform/focus';
import { moveAnimation } from '@theme/animations';
import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type HostInstance } from 'react-native';

const ANIMATION_DURATION = 50;
const LOOP_ITERATIONS = 3;
const DISTANCE = -8;

/** An element that the customer may have overlooked. */
export interface Shaker {
  /** Shakes the element, and lets screen readers continue there. */
  shake: () => void;
}

/** Returns the style `shaking`, which moves an element from side to side to draw attention to it. */
export const useShaking = <View extends HostInstance>(ref?: Ref<Shaker>) => {
  const [position] = useState(() => new Animated.Value(0));
  const view = useRef<View>(null);

  const shake = useCallback(() => {
    const there = moveAnimation(position, DISTANCE, ANIMATION_DURATION);
    const back = moveAnimation(position, 0, ANIMATION_DURATION);
    Animated.loop(Animated.sequence([there, back]), { iterations: LOOP_ITERATIONS }).start();
  }, [position]);

  const point = () => {
    shake();
    if (view.current) moveFocusTo(view.current);
  };
  useImperativeHandle(ref, () => ({ shake: point }));
  return { view, shake, shaking: { transform: [{ translateX: position }] } };
};
