import { WINDOW_HEIGHT } from '@constants/device';
import { useLatestCallback } from '@utils/useLatestCallback';
import { startTransition, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, type ScrollView } from 'react-native';
import type { MenuRow } from './rows';

/** The longest duration of a jump to a section, in milliseconds. */
const LONGEST_JUMP = 1200;
/** The distance from the top at which a section counts as visible. */
const LEEWAY = 40;
/** The distance between the tabs and a product to which the list scrolls. Titles have a distance of their own. */
const MARGIN = 10;
/** The number of rows that are rendered at once. The first ones fill the screen. */
const STEP = 4;
/**
 * The distance within which rows load their pictures, in screens. Browsers do this by themselves, so there is no limit.
 */
const REACH = Platform.OS === 'web' ? Number.POSITIVE_INFINITY : 2;

/** The key of the part above the rows. */
export const HEADER = 'header';

const hasTab = ({ kind }: MenuRow) => kind === 'title' || kind === 'points';

/** Returns the state of the menu's list: which section is visible, and a function that scrolls to another. */
export const useMenuList = (rows: readonly MenuRow[]) => {
  const list = useRef<ScrollView>(null);
  const [count, setCount] = useState(STEP);
  const [active, setActive] = useState<string>();
  /** The number of screens that the customer has scrolled down. */
  const [depth, setDepth] = useState(0);
  const heights = useRef<Record<string, number>>({});
  const jumpEnds = useRef(0);
  /** The row to which the list is scrolling. Its position can change while rows above it are still rendering. */
  const goal = useRef<{ key: string; place?: number }>(null);
  const firstTitle = rows[0]?.key;

  // The other rows render later, so that the first screen and touches aren't delayed.
  useEffect(() => {
    if (count < rows.length) startTransition(() => setCount(count + STEP));
  }, [count, rows.length]);

  const heightOf = (key: string) => heights.current[key] ?? 0;

  /** Returns the position of each row, and the end of the last one. */
  const offsets = () => {
    const places = [heightOf(HEADER)];
    for (const { key } of rows) places.push((places.at(-1) ?? 0) + heightOf(key));
    return places;
  };

  const sectionAt = (place: number) => {
    const starts = offsets();
    return rows.findLast((row, index) => hasTab(row) && (starts[index] ?? 0) <= place)?.key;
  };

  const onScroll = useLatestCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.y;
    startTransition(() => setDepth(Math.floor(place / WINDOW_HEIGHT)));
    if (Date.now() < jumpEnds.current) return;
    setActive(sectionAt(place + LEEWAY) ?? firstTitle);
  });

  const goOn = useLatestCallback(() => {
    const index = rows.findIndex(({ key }) => key === goal.current?.key);
    const row = rows[index];
    if (!goal.current || !row || !(row.key in heights.current)) return;
    const places = offsets();
    const offset = (places[index] ?? 0) - (hasTab(row) ? 0 : MARGIN);
    // A row near the end can't be at the top, so the list scrolls as far as it can.
    const place = Math.min(offset, (places.at(-1) ?? 0) - WINDOW_HEIGHT);
    if (goal.current.place === place) return;
    goal.current.place = place;
    jumpEnds.current = Date.now() + LONGEST_JUMP;
    setActive(sectionAt(offset));
    list.current?.scrollTo({ y: offset, animated: true });
  });

  /** Stores the height of a row, which depends on its texts. */
  const onHeight = useLatestCallback((key: string, height: number) => {
    heights.current[key] = height;
    goOn();
  });

  /** Scrolls to the row with the key, if there is one. */
  const scrollTo = useLatestCallback((key: string) => {
    goal.current = { key };
    goOn();
  });

  const letGo = useLatestCallback(() => {
    goal.current = null;
    jumpEnds.current = 0;
  });

  const places = offsets();
  /**
   * Whether a row is close enough to load its pictures. Unmeasured rows count as higher up than they are, so that no
   * picture is missing.
   */
  const isNear = (index: number) =>
    (places[index + 1] ?? 0) >= (depth - REACH) * WINDOW_HEIGHT &&
    (places[index] ?? 0) <= (depth + 1 + REACH) * WINDOW_HEIGHT;

  return {
    list,
    shown: rows.slice(0, count).map((row, index) => ({ row, isNear: isNear(index) })),
    active: rows.some(({ key }) => key === active) ? active : firstTitle,
    onScroll,
    onHeight,
    scrollTo,
    /** Any touch, click, wheel or key of the customer stops the scrolling. */
    handlers: { onTouchStart: letGo, onMouseDown: letGo, onWheel: letGo, onKeyDown: letGo },
  };
};
