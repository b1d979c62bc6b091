import { type RefObject, useCallback, useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  useWindowDimensions,
  type View,
} from 'react-native';

/** In parts of the window's height: a row within these is seen well enough, and another is brought to the third. */
const [HIGHEST, LOWEST, BEST] = [0.12, 0.7, 0.25];

/** For a page that brings rows into view: what its scroll view needs, and how to show a row. */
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
