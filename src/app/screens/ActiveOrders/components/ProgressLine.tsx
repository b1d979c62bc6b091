import { colors } from '@theme/colors';
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  /** The progress from 0 to 1. */
  value: number;
  /** The animation's duration in milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}

/** A progress bar that moves to its new value. */
export const ProgressLine = ({ value, duration = 2000, style }: Props) => {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // The native driver can't animate a width.
    Animated.timing(progress, { toValue: value, duration, useNativeDriver: false }).start();
  }, [progress, value, duration]);

  const width = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={[styles.line, style]}>
      <Animated.View style={[styles.done, { width }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  line: { height: 2, backgroundColor: colors.alto },
  done: { height: 2, backgroundColor: colors.success500 },
});
