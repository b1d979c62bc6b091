import { useLatestCallback } from '@utils/useLatestCallback';
import { useMemo, useRef, useState } from 'react';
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

  /** Shows the row with the key, if there is one. */
  const scrollTo = useLatestCallback((key: string) => {
    const index = rows.findIndex(row => row.key === key);
    if (index < 0) return;
    const offset = headerHeight + (offsets[index] ?? 0);
    jumpEnds.current = Date.now() + LONGEST_JUMP;
    setActive(sectionAt(offset));
    list.current?.scrollToOffset({ offset, animated: true });
  });

  return {
    list,
    active: rows.some(({ key }) => key === active) ? active : firstTitle,
    getItemLayout,
    onScroll,
    scrollTo,
    onHeaderLayout: setHeaderHeight,
  };
};
