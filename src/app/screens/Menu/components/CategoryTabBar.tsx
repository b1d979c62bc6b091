import { DesignSystemText } from '@components/DesignSystemText';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { Animated, type LayoutRectangle, ScrollView, StyleSheet, View } from 'react-native';
import { CategoryTabButton, tabStyle } from './CategoryTabButton';

const DURATION = 200;
/** The visible part of the tab before the active one. */
const MARGIN = 24;
const PADDING = 8;

type Sections = readonly { identifier: string; title: string }[];

const WhiteTitles = memo(({ sections }: { sections: Sections }) =>
  sections.map(({ identifier, title }) => (
    <View key={identifier} style={tabStyle}>
      <DesignSystemText sHeading white>
        {title}
      </DesignSystemText>
    </View>
  )),
);
WhiteTitles.displayName = 'WhiteTitles';

interface Props {
  sections: Sections;
  active: string | undefined;
  /** Whether the tabs are off, because search results have sections of their own. */
  disabled: boolean;
  onPress: (identifier: string) => void;
}

/**
 * The tabs of the menu's sections. A pill slides to the active one. It contains all titles once more in white, each
 * above its own tab, so that letters turn white exactly where the pill is.
 */
export const CategoryTabBar = memo(({ sections, active, disabled, onPress }: Props) => {
  const strip = useRef<ScrollView>(null);
  const [layouts, setLayouts] = useState<Partial<Record<string, LayoutRectangle>>>({});
  const [left] = useState(() => new Animated.Value(0));
  const [width] = useState(() => new Animated.Value(0));
  const place = active === undefined ? undefined : layouts[active];
  const isPlaced = useRef(false);
  /** In browsers, everything on a hidden screen reports that it has no size. */
  const keepLayout = useCallback((identifier: string, layout: LayoutRectangle) => {
    if (layout.width > 0) setLayouts(before => ({ ...before, [identifier]: layout }));
  }, []);

  useEffect(() => {
    if (!place) return;
    const duration = isPlaced.current ? DURATION : 0;
    isPlaced.current = true;
    // The native driver can't animate a width.
    Animated.parallel([
      Animated.timing(left, { toValue: place.x, duration, useNativeDriver: false }),
      Animated.timing(width, { toValue: place.width, duration, useNativeDriver: false }),
    ]).start();
    strip.current?.scrollTo({ x: Math.max(0, place.x - MARGIN) });
  }, [place, left, width]);

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={strip}
        role="tablist"
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {sections.map(({ identifier, title }) => (
          <CategoryTabButton
            key={identifier}
            identifier={identifier}
            title={title}
            active={identifier === active}
            disabled={disabled}
            onLayout={keepLayout}
            onPress={onPress}
          />
        ))}
        {place && (
          <Animated.View aria-hidden style={[styles.pill, { left, width }]}>
            <Animated.View style={[styles.titles, { left: Animated.subtract(PADDING, left) }]}>
              <WhiteTitles sections={sections} />
            </Animated.View>
          </Animated.View>
        )}
      </ScrollView>
    </View>
  );
});
CategoryTabBar.displayName = 'CategoryTabBar';

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    height: 62,
    backgroundColor: colors.white,
    ...shadow({ y: 2, opacity: 0.1, radius: 3, elevation: 2 }),
  },
  strip: { alignItems: 'center', minWidth: '100%', paddingHorizontal: PADDING },
  pill: {
    position: 'absolute',
    height: 35,
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 50,
    backgroundColor: colors.basil500,
    pointerEvents: 'none',
  },
  titles: { position: 'absolute', flexDirection: 'row' },
});
