import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  visible: boolean;
  /** How far down the hidden content lies. */
  toSlideValue: number;
  /** How high the content is at least while it shows. */
  toHeightValue: number;
  /** In milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Rises and grows into view, and sinks out of it. */
export const SlideUpContainer = ({
  visible,
  toSlideValue,
  toHeightValue,
  duration,
  style,
  children,
}: Props) => {
  const [shown] = useState(() => new Animated.Value(0));
  const [contentHeight, setContentHeight] = useState(0);

  useEffect(() => {
    // The height is a layout value, which the native driver can't move.
    Animated.timing(shown, { toValue: visible ? 1 : 0, duration, useNativeDriver: false }).start();
  }, [visible, duration, shown]);

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [toSlideValue, 0] });
  const height = shown.interpolate({
    inputRange: [0, 1],
    outputRange: [0, Math.max(toHeightValue, contentHeight)],
  });
  return (
    <Animated.View
      aria-hidden={!visible}
      style={[style, { height, transform: [{ translateY }], pointerEvents: visible ? 'auto' : 'none' }]}
    >
      <View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>{children}</View>
    </Animated.View>
  );
};
