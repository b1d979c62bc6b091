/*
 * Moves a pale slanted band across the parent, waits, and starts over until unmounted. The
 * parent's width is known only after layout, and the path is worked out again from it.
 */
import { colors } from '@theme/colors';
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';

/**
 * The web has no native animation driver.
 */
const useNativeDriver = Platform.OS !== 'web';
const BAND = 24;

/** A reflection that moves across its parent again and again. */
export const Shimmer = () => {
  const [progress] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);

  useEffect(() => {
    const run = Animated.timing(progress, { toValue: 1, duration: 2000, useNativeDriver });
    const loop = Animated.loop(Animated.sequence([run, Animated.delay(2000)]));
    loop.start();
    return () => loop.stop();
  }, [progress]);

  // For a width of 200 the band goes from -48 to 224, so it starts and ends out of sight. It takes
  // 2 seconds, then rests for 2.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-2 * BAND, width + BAND] });
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.area]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.band, { transform: [{ translateX }, { skewX: '-20deg' }] }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  area: { overflow: 'hidden', borderRadius: 50, pointerEvents: 'none' },
  band: { width: BAND, height: '100%', opacity: 0.2, backgroundColor: colors.white },
});
