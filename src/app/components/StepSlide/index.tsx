import { WINDOW_WIDTH } from '@constants/device';
import { colors } from '@theme/colors';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, Easing, StyleSheet, View } from 'react-native';

const DURATION = 300;

/** The distance that a new step moves in from the right, while the former one moves out to the left. */
const RIGHT = WINDOW_WIDTH;
const LEFT = -WINDOW_WIDTH / 3;

const standingAt = (position: number) => ({
  from: position,
  to: position,
  progress: new Animated.Value(1),
});

/** Returns whether the device is set to fewer animations. Steps then change at once. */
const useStillness = () => {
  const isStill = useRef(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(isAskedFor => {
      isStill.current = isAskedFor;
    });
  }, []);
  return isStill;
};

interface Props {
  /** The index of the current step. */
  position: number;
  /** Renders a step. The former one is rendered as well while it slides out. */
  children: (position: number) => ReactNode;
}

/** Shows one step at a time, with an animation between them. */
export const StepSlide = ({ position, children }: Props) => {
  const isStill = useStillness();
  const [move, setMove] = useState(() => standingAt(position));
  const { from, to, progress } = move;
  const isMoving = from !== to;
  if (to !== position) setMove({ from: to, to: position, progress: new Animated.Value(0) });

  useEffect(() => {
    if (!isMoving) return undefined;
    const slide = Animated.timing(progress, {
      toValue: 1,
      duration: isStill.current ? 0 : DURATION,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    slide.start(({ finished }) => finished && setMove(standingAt(to)));
    return () => slide.stop();
  }, [isMoving, to, progress, isStill]);

  const shiftOf = (step: number) => {
    const away = step === Math.max(from, to) ? RIGHT : LEFT;
    const outputRange = step === to ? [away, 0] : [0, away];
    return { transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange }) }] };
  };
  const steps = isMoving ? [Math.min(from, to), Math.max(from, to)] : [to];
  return (
    <View style={[styles.area, isMoving && styles.moving]}>
      {steps.map(step => (
        <Animated.View key={step} aria-hidden={step !== to} style={[styles.step, isMoving && shiftOf(step)]}>
          {children(step)}
        </Animated.View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  moving: { pointerEvents: 'none' },
  step: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});
