import { useLatestCallback } from '@utils/useLatestCallback';
import { useEffect, useMemo, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { type MenuRow, offsetsOf } from './rows';

/** A jump takes no longer than this, in milliseconds. */
const LONGEST_JUMP = 1200;
/** A section counts as on show a little before its title reaches the top. */
const LEEWAY = 40;

const hasTab = ({ kind }: MenuRow) => kind === 'title' || kind === 'points';

/** Knows where each row of the menu lies: which section shows, and how to get to another. */
export const useMenuList = (rows: readonly MenuRow[]) => {
  const list = useRef<FlatList<MenuRow>>(null);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [active, setActive] = useState<string>();
  const jumpEnds = useRef(0);
  /** Where the customer is led. It may move, since what stands above it can still grow. */
  const goal = useRef<{ key: string; offset?: number }>(null);
  const offsets = useMemo(() => offsetsOf(rows), [rows]);
  const firstTitle = rows[0]?.key;

  const getItemLayout = useMemo(
    () => (_: unknown, index: number) => {
      const offset = offsets[index] ?? 0;
      return { index, length: (offsets[index + 1] ?? offset) - offset, offset: headerHeight + offset };
    },
    [offsets, headerHeight],
  );

  const sectionAt = (place: number) =>
    rows.findLast((row, index) => hasTab(row) && headerHeight + (offsets[index] ?? 0) <= place)?.key;

  const onScroll = useLatestCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (Date.now() < jumpEnds.current) return;
    setActive(sectionAt(nativeEvent.contentOffset.y + LEEWAY) ?? firstTitle);
  });

  const goOn = useLatestCallback(() => {
    const index = rows.findIndex(({ key }) => key === goal.current?.key);
    const offset = headerHeight + (offsets[index] ?? 0);
    if (!goal.current || index < 0 || goal.current.offset === offset) return;
    goal.current.offset = offset;
    jumpEnds.current = Date.now() + LONGEST_JUMP;
    setActive(sectionAt(offset));
    list.current?.scrollToOffset({ offset, animated: true });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: these are what moves the goal
  useEffect(goOn, [offsets, headerHeight]);

  /** Shows the row with the key, if there is one. */
  const scrollTo = useLatestCallback((key: string) => {
    goal.current = { key };
    goOn();
  });

  const letGo = useLatestCallback(() => {
    goal.current = null;
    jumpEnds.current = 0;
  });

  return {
    list,
    active: rows.some(({ key }) => key === active) ? active : firstTitle,
    getItemLayout,
    onScroll,
    scrollTo,
    onHeaderLayout: setHeaderHeight,
    /** However customers take the list into their own hands, on phones and in browsers: they aren't led any more. */
    handlers: { onTouchStart: letGo, onMouseDown: letGo, onWheel: letGo, onKeyDown: letGo },
  };
};
