import { type RefObject, useCallback, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  useWindowDimensions,
  type View,
} from 'react-native';

/**
 * Positions as fractions of the window's height. A row between the first two is left in place; any other is scrolled to
 * the third.
 */
const [HIGHEST, LOWEST, BEST] = [0.12, 0.7, 0.25];

/** Returns the properties for a scroll view, and a function that scrolls to a row. */
export const useReveal = () => {
  const { height } = useWindowDimensions();
  const page = useRef<ScrollView>(null);
  const scrolled = useRef(0);

  const reveal = useCallback(
    (row: RefObject<View | null>) =>
      row.current?.measureInWindow((_, top) => {
        if (top >= height * HIGHEST && top < height * LOWEST) return;
        page.current?.scrollTo({ y: Math.max(0, scrolled.current + top - height * BEST), animated: true });
      }),
    [height],
  );

  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.current = nativeEvent.contentOffset.y;
  }, []);

  return { reveal, scrolling: { ref: page, onScroll, scrollEventThrottle: 16 } };
};
