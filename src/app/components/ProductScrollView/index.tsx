import { DesignSystemText } from '@components/DesignSystemText';
import {
  IMAGE_HEIGHT,
  ProductImageHeader,
  type ProductImageHeaderProps,
} from '@components/ProductImageHeader';
import { fadeAnimation } from '@theme/animations';
import { colors } from '@theme/colors';
import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

/** The height of the bar that remains of the header. */
export const BAR_HEIGHT = 56;

/** The scroll position from which the bar hides the name on the picture. */
const TURN = IMAGE_HEIGHT - 2 * BAR_HEIGHT;

interface Props extends ProductImageHeaderProps {
  ref?: Ref<ScrollView>;
  /** The options. */
  children: ReactNode;
}

/** A product's sheet. When it is scrolled, a bar with the name replaces the picture. */
export const ProductScrollView = ({ ref, children, ...header }: Props) => {
  const [isPast, setIsPast] = useState(false);
  const [bar] = useState(() => new Animated.Value(0));
  const [picture] = useState(() => Animated.subtract(1, bar));

  // The animation runs by itself and doesn't follow the finger, which may stop anywhere.
  useEffect(() => {
    const fade = fadeAnimation(bar, isPast ? 1 : 0, 150);
    fade.start();
    return () => fade.stop();
  }, [isPast, bar]);

  return (
    <ScrollView
      ref={ref}
      bounces={false}
      overScrollMode="never"
      stickyHeaderIndices={[0]}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => setIsPast(nativeEvent.contentOffset.y > TURN)}
      style={styles.area}
      contentContainerStyle={styles.content}
    >
      <View style={styles.top}>
        <Animated.View style={[styles.bar, { opacity: bar }]}>
          <DesignSystemText mHeading center textProps={{ 'aria-hidden': true, numberOfLines: 1 }}>
            {header.title}
          </DesignSystemText>
        </Animated.View>
      </View>
      <Animated.View style={{ opacity: picture }}>
        <ProductImageHeader {...header} />
      </Animated.View>
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { paddingBottom: 24 },
  // The bar is placed on the picture.
  top: { height: BAR_HEIGHT, marginBottom: -BAR_HEIGHT },
  bar: {
    flex: 1,
    justifyContent: 'center',
    // The close button is at the bar's end.
    paddingHorizontal: 64,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
    backgroundColor: colors.white,
  },
});
