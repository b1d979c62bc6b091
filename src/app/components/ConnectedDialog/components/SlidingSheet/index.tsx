import { WINDOW_HEIGHT } from '@constants/device';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { type ReactNode, type RefObject, useEffect } from 'react';
import { Modal, StyleSheet } from 'react-native';
import {
  Gesture,
  GestureDetector,
  GestureHandlerRootView,
  type ScrollView,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** In milliseconds, each way. */
export const SLIDING_TIME = 300;

/** A slower swipe closes the sheet if it is longer than this. */
const CLOSING_DISTANCE = 100;
/** In points a second. */
const CLOSING_SPEED = 800;

interface Props {
  /** For screen readers. */
  name: string;
  /** The sheet slides in and out as this changes. */
  visible: boolean;
  onClose: () => void;
  /** Whether a swipe moves the sheet and not what is scrolled inside it. */
  canSwipe: boolean;
  scrollRef: RefObject<ScrollView | null>;
  children: ReactNode;
}

/** A white panel at the bottom of the screen, which leaves the rest of it as it is. */
export const SlidingSheet = ({ name, visible, onClose, canSwipe, scrollRef, children }: Props) => {
  const offset = useSharedValue(WINDOW_HEIGHT);
  const position = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] }));

  useEffect(() => {
    offset.value = withTiming(visible ? 0 : WINDOW_HEIGHT, { duration: SLIDING_TIME });
  }, [visible, offset]);

  const swipe = Gesture.Pan()
    .runOnJS(true)
    .enabled(canSwipe)
    .activeOffsetY(10)
    .simultaneousWithExternalGesture(scrollRef)
    .onUpdate(({ translationY }) => {
      offset.value = Math.max(0, translationY);
    })
    .onEnd(({ translationY, velocityY }) => {
      if (translationY > CLOSING_DISTANCE || velocityY > CLOSING_SPEED) onClose();
      else offset.value = withTiming(0, { duration: SLIDING_TIME });
    });

  return (
    <Modal transparent animationType="none" aria-label={name} onRequestClose={onClose}>
      <GestureHandlerRootView style={styles.screen}>
        <GestureDetector gesture={swipe}>
          <Animated.View style={[styles.sheet, position]}>{children}</Animated.View>
        </GestureDetector>
      </GestureHandlerRootView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    borderRadius: 20,
    backgroundColor: colors.white,
    ...shadow({ y: -2, opacity: 0.3, radius: 6, elevation: 8 }),
  },
});
