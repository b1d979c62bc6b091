import { Touchable } from '@components/Touchable';
import { IS_SMALL_DEVICE, TABBAR_HEIGHT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@constants/device';
import type { Promotion } from '@services/models/menu';
import { promotionsAnalytics } from '@state/analytics/promotions';
import { useAppDispatch } from '@state/hooks';
import { colors } from '@theme/colors';
import { useEffect, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { ITEM_WIDTH, PromotionCard } from './PromotionCard';

const GAP = 12;
const STEP = ITEM_WIDTH + GAP;
/** How long a card must be visible to count as seen, in milliseconds. */
const REST = 300;

/** A row of large cards with a dot for each. */
export const PromotionsCarousel = ({ promotions }: { promotions: readonly Promotion[] }) => {
  const dispatch = useAppDispatch();
  const list = useRef<FlatList>(null);
  const [position, setPosition] = useState(0);
  const { name, offerType } = promotions[position] ?? {};

  useEffect(() => {
    if (!name || !offerType) return;
    const report = () => dispatch(promotionsAnalytics.activeItemEvent({ position, name, offerType }));
    const timer = setTimeout(report, REST);
    return () => clearTimeout(timer);
  }, [dispatch, position, name, offerType]);

  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPosition(Math.round(nativeEvent.contentOffset.x / STEP));

  return (
    <View style={styles.screen}>
      <FlatList
        ref={list}
        horizontal
        data={promotions}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <PromotionCard promotion={item} position={index} isFocused={index === position} />
        )}
        showsHorizontalScrollIndicator={false}
        snapToInterval={STEP}
        decelerationRate="fast"
        scrollEventThrottle={32}
        onScroll={settle}
        style={styles.list}
        contentContainerStyle={styles.strip}
      />
      <View style={styles.dots}>
        {promotions.map((promotion, index) => (
          <Touchable
            key={promotion.id}
            aria-label={promotion.name}
            hitSlop={8}
            onPress={() => list.current?.scrollToOffset({ offset: index * STEP, animated: true })}
            style={[styles.dot, index === position && styles.active]}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingTop: 0.02 * WINDOW_HEIGHT,
    paddingBottom: TABBAR_HEIGHT + 5,
    backgroundColor: colors.snow,
  },
  list: { flexGrow: 0 },
  strip: { gap: GAP, paddingHorizontal: (WINDOW_WIDTH - ITEM_WIDTH) / 2 },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: IS_SMALL_DEVICE ? 5 : 15,
  },
  dot: {
    width: 8,
    height: 8,
    borderRadius: 5,
    opacity: 0.4,
    transform: [{ scale: 0.6 }],
    backgroundColor: colors.silver,
  },
  active: { opacity: 1, transform: [{ scale: 1 }], backgroundColor: colors.oceanGreen },
});
