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

/** Of what stays of the header. */
export const BAR_HEIGHT = 56;

/** From here on the bar hides the name on the picture. */
const TURN = IMAGE_HEIGHT - 2 * BAR_HEIGHT;

interface Props extends ProductImageHeaderProps {
  ref?: Ref<ScrollView>;
  /** What can be chosen. */
  children: ReactNode;
}

/** A product's sheet, whose picture makes room when it is scrolled. A bar with the name takes its place. */
export const ProductScrollView = ({ ref, children, ...header }: Props) => {
  const [isPast, setIsPast] = useState(false);
  const [bar] = useState(() => new Animated.Value(0));
  const [picture] = useState(() => Animated.subtract(1, bar));

  // By itself and not along with the finger, which may rest anywhere.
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
  // It lies on the picture.
  top: { height: BAR_HEIGHT, marginBottom: -BAR_HEIGHT },
  bar: {
    flex: 1,
    justifyContent: 'center',
    // The way out lies at its end.
    paddingHorizontal: 64,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
    backgroundColor: colors.white,
  },
});
