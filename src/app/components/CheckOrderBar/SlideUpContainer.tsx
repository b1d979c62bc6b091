import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  visible: boolean;
  /** The distance by which the hidden content is moved down. */
  toSlideValue: number;
  /** The minimum height of the visible content. */
  toHeightValue: number;
  /** The animation's duration in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Slides its content in and out from below. */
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
    // The native driver can't animate a height.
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
