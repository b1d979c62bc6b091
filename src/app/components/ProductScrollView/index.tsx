import { DesignSystemText } from '@components/DesignSystemText';
import {
  IMAGE_HEIGHT,
  ProductImageHeader,
  type ProductImageHeaderProps,
} from '@components/ProductImageHeader';
import { colors } from '@theme/colors';
import { type ReactNode, type Ref, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

/** Of what stays of the header. */
export const BAR_HEIGHT = 56;

interface Props extends ProductImageHeaderProps {
  ref?: Ref<ScrollView>;
  /** What can be chosen. */
  children: ReactNode;
}

/** A product's sheet, whose picture makes room when it is scrolled. A bar with the name takes its place. */
export const ProductScrollView = ({ ref, children, ...header }: Props) => {
  const [offset] = useState(() => new Animated.Value(0));
  const opacity = offset.interpolate({
    inputRange: [IMAGE_HEIGHT - 1.5 * BAR_HEIGHT, IMAGE_HEIGHT - BAR_HEIGHT],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <ScrollView
      ref={ref}
      bounces={false}
      overScrollMode="never"
      stickyHeaderIndices={[0]}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
      style={styles.area}
      contentContainerStyle={styles.content}
    >
      <View style={styles.top}>
        <Animated.View style={[styles.bar, { opacity }]}>
          <DesignSystemText mHeading center textProps={{ 'aria-hidden': true, numberOfLines: 1 }}>
            {header.title}
          </DesignSystemText>
        </Animated.View>
      </View>
      <ProductImageHeader {...header} />
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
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
