import { WINDOW_HEIGHT } from '@constants/device';
import { moveFocusTo } from '@platform/focus';
import { useLatestCallback } from '@utils/useLatestCallback';
import { startTransition, useCallback, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type ScrollView,
  type View,
} from 'react-native';
import type { MenuRow } from './rows';

/** A jump takes no longer than this, in milliseconds. */
const LONGEST_JUMP = 1200;
/** A section counts as on show a little before its title reaches the top. */
const LEEWAY = 40;
/** Between the tabs and a dish that is shown; titles have room of their own. */
const MARGIN = 10;
/** Rows that are drawn at a time: the first ones fill a screen. */
const STEP = 4;
/**
 * Rows have their pictures within so many screens of what shows. Browsers load only what comes near, and free the
 * memory of the rest, by themselves.
 */
const REACH = Platform.OS === 'web' ? Number.POSITIVE_INFINITY : 2;

/** The key of what stands above the rows. */
export const HEADER = 'header';

const hasTab = ({ kind }: MenuRow) => kind === 'title' || kind === 'points';

/** Knows where each row of the menu lies: which section shows, and how to get to another. */
export const useMenuList = (rows: readonly MenuRow[]) => {
  const list = useRef<ScrollView>(null);
  const [count, setCount] = useState(STEP);
  const [active, setActive] = useState<string>();
  /** How many screens the customer has scrolled down. */
  const [depth, setDepth] = useState(0);
  const heights = useRef<Record<string, number>>({});
  const views = useRef<Record<string, View | null>>({});
  const jumpEnds = useRef(0);
  /** Where the customer is led. It may move, since what stands above it can still grow. */
  const goal = useRef<{ key: string; place?: number }>(null);
  const firstTitle = rows[0]?.key;

  // Neither the first screen nor a finger waits for the other rows.
  useEffect(() => {
    if (count < rows.length) startTransition(() => setCount(count + STEP));
  }, [count, rows.length]);

  const heightOf = (key: string) => heights.current[key] ?? 0;

  /** Where each row begins, and at the end where the last one ends. */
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
    // The list can't show it at the top before there is a screenful below.
    const place = Math.min(offset, (places.at(-1) ?? 0) - WINDOW_HEIGHT);
    if (goal.current.place === place) return;
    const view = views.current[row.key];
    if (goal.current.place === undefined && view) moveFocusTo(view);
    goal.current.place = place;
    jumpEnds.current = Date.now() + LONGEST_JUMP;
    setActive(sectionAt(offset));
    list.current?.scrollTo({ y: offset, animated: true });
  });

  /** Rows are as high as their texts need. On a hidden screen, browsers report that they have no height. */
  const onHeight = useLatestCallback((key: string, height: number) => {
    if (height === 0) return;
    heights.current[key] = height;
    goOn();
  });

  const keepView = useCallback((key: string, view: View | null) => {
    views.current[key] = view;
  }, []);

  /** Shows the row with the key, if there is one. Whoever hears the screen goes on there. */
  const scrollTo = useLatestCallback((key: string) => {
    goal.current = { key };
    goOn();
  });

  const letGo = useLatestCallback(() => {
    goal.current = null;
    jumpEnds.current = 0;
  });

  const places = offsets();
  /** A row that hasn't been measured yet seems to lie higher than it does, so that no picture is missing. */
  const isNear = (index: number) =>
    (places[index + 1] ?? 0) >= (depth - REACH) * WINDOW_HEIGHT &&
    (places[index] ?? 0) <= (depth + 1 + REACH) * WINDOW_HEIGHT;

  return {
    list,
    shown: rows.slice(0, count).map((row, index) => ({ row, isNear: isNear(index) })),
    active: rows.some(({ key }) => key === active) ? active : firstTitle,
    onScroll,
    onHeight,
    keepView,
    scrollTo,
    /** However customers take the list into their own hands, on phones and in browsers: they aren't led any more. */
    handlers: { onTouchStart: letGo, onMouseDown: letGo, onWheel: letGo, onKeyDown: letGo },
  };
};
