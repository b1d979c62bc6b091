import { colors } from '@theme/colors';
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  /** From 0 to 1. */
  value: number;
  /** Of the move, in milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}

/** A line that moves on to its value. */
export const ProgressLine = ({ value, duration = 2000, style }: Props) => {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // A layout value, which the native driver can't move.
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
