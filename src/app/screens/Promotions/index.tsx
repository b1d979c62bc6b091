import { Touchable } from '@components/Touchable';
import { TABBAR_HEIGHT } from '@constants/device';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { useEffect, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { PromotionCard } from './PromotionCard';

const GAP = 12;

/** The store's promotions, one large card beside the other. */
export const Promotions = () => {
  const dispatch = useAppDispatch();
  const promotions = useAppSelector(({ offer }) => offer.promotions);
  const { width } = useWindowDimensions();
  const list = useRef<FlatList>(null);
  const [position, setPosition] = useState(0);
  const step = width * 0.8 + GAP;
  const { name, offerType } = promotions[position] ?? {};

  useEffect(() => {
    if (!name) return;
    const item = { currentRoute: 'Promotions', itemType: 'Offer', position, name, offerType };
    dispatch(logEvent(EVENTS.ACTIVE_ITEM(item)));
  }, [dispatch, position, name, offerType]);

  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPosition(Math.round(nativeEvent.contentOffset.x / step));

  return (
    <View style={styles.screen}>
      <FlatList
        ref={list}
        horizontal
        data={promotions}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <PromotionCard
            promotion={item}
            position={index}
            isFocused={index === position}
            width={step - GAP}
          />
        )}
        showsHorizontalScrollIndicator={false}
        snapToInterval={step}
        decelerationRate="fast"
        scrollEventThrottle={32}
        onScroll={settle}
        contentContainerStyle={[styles.strip, { paddingHorizontal: (width - step + GAP) / 2 }]}
      />
      <View style={styles.dots}>
        {promotions.map((promotion, index) => (
          <Touchable
            key={promotion.id}
            aria-label={promotion.name}
            hitSlop={8}
            onPress={() => list.current?.scrollToOffset({ offset: index * step, animated: true })}
            style={[styles.dot, index === position && styles.active]}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 16, paddingBottom: TABBAR_HEIGHT + 5, backgroundColor: colors.snow },
  strip: { gap: GAP },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 15 },
  dot: { width: 8, height: 8, borderRadius: 5, opacity: 0.4, backgroundColor: colors.silver },
  active: { opacity: 1, backgroundColor: colors.oceanGreen },
});
