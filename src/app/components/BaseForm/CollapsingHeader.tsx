/*
 * Shows a picture above a scrolling form and lets one number, the vertical scroll offset, drive
 * its whole look. Each scroll event writes the offset into an animated value, from which `moved`
 * derives the band's height and the picture's opacity, shift and scale. The same event tells
 * whether the end of the content is in view, which switches bouncing off and may run the caller's
 * callback.
 */
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import type { ImageSourceProps } from '@components/LoadableImage';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { type ReactNode, type Ref, useState } from 'react';
import { Animated, type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { type EndOfContentProps, isAtEnd, reportEnd, type ScrollEvent } from './endOfContent';
import { HeaderImage, type HeaderImageProps } from './HeaderImage';
import { headerSizes, SCROLL_DISTANCE } from './headerSizes';

interface Props extends EndOfContentProps {
  ref?: Ref<ScrollView>;
  imageProps: HeaderImageProps & ImageSourceProps;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  children?: ReactNode;
}

const { MAX_HEIGHT, MIN_HEIGHT } = headerSizes;

/**
 * With a MAX_HEIGHT of 200, an offset of 100 gives a height of 100, full opacity, a shift of -50
 * and a scale of 1.1. Pulled down by 200, the height stays at 200, but the shift is 100 and the
 * scale 2. These two are clamped only on the right, so a longer pull keeps enlarging the picture.
 */
const moved = (offset: Animated.Value) => ({
  height: offset.interpolate({
    inputRange: [0, SCROLL_DISTANCE],
    outputRange: [MAX_HEIGHT, MIN_HEIGHT],
    extrapolate: 'clamp',
  }),
  opacity: offset.interpolate({
    inputRange: [0, SCROLL_DISTANCE / 2, SCROLL_DISTANCE],
    outputRange: [1, 1, 0],
    extrapolate: 'clamp',
  }),
  translateY: offset.interpolate({
    inputRange: [-MAX_HEIGHT, 0, MAX_HEIGHT],
    outputRange: [MAX_HEIGHT / 2, 0, -MAX_HEIGHT / 2],
    extrapolateRight: 'clamp',
  }),
  scale: offset.interpolate({
    inputRange: [-MAX_HEIGHT, 0, MAX_HEIGHT],
    outputRange: [2, 1.1, 1.1],
    extrapolateRight: 'clamp',
  }),
});

/** A picture that shrinks while the form below it is scrolled, and grows when the form is pulled down. */
export const CollapsingHeader = ({
  ref,
  imageProps,
  keyboardShouldPersistTaps,
  children,
  ...endProps
}: Props) => {
  // The initializer keeps one animated value for the component's life. A new one on each render
  // would lose the scroll position.
  const [offset] = useState(() => new Animated.Value(0));
  const [endReached, setEndReached] = useState(false);
  const { height, opacity, translateY, scale } = moved(offset);

  const onScroll = (event: ScrollEvent) => {
    offset.setValue(event.nativeEvent.contentOffset.y);
    // Without a padding the end still counts here at distance 0, although `reportEnd` then reports
    // nothing.
    setEndReached(isAtEnd(event, endProps.paddingToBottom ?? 0));
    reportEnd(event, endProps);
  };

  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.band, { height }]}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { transform: [{ translateY }, { scale }] },
            imageProps.gradient !== false && { opacity },
          ]}
        >
          <HeaderImage {...imageProps} />
        </Animated.View>
      </Animated.View>
      <KeyboardAwareScrollView
        ref={ref}
        bounces={!endReached}
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
        style={styles.scrollView}
      >
        {children}
      </KeyboardAwareScrollView>
    </View>
  );
};

/**
 * The scroll view is drawn this much higher, over the lower part of the picture. The equal
 * negative margin makes it taller by the same amount, so that no gap opens at the bottom.
 */
const OVERLAP = verticalScale(100);

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colors.wildSand, overflow: 'hidden' },
  band: { alignItems: 'center', paddingHorizontal: 10 },
  scrollView: { transform: [{ translateY: -OVERLAP }], marginBottom: -OVERLAP },
});
