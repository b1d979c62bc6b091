import { UnseenNews } from '@components/LiveRegion/UnseenNews';
import { NearScreen } from '@components/LoadableImage';
import { TABBAR_HEIGHT } from '@constants/device';
import { useAppSelector } from '@state/hooks';
import { menuPromotionsSelector } from '@state/offer/selectors';
import { shouldShowLoyalty } from '@state/settings/switches';
import { INSET } from '@theme/cardLook';
import { memo, startTransition, useCallback, useMemo, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { pointsCardSelector } from '../pointsCard';
import { type MenuRow, rowsOf } from '../rows';
import { filterMenu, menuSections } from '../sections';
import { strings } from '../strings';
import { useCategoryTabs } from '../useCategoryTabs';
import { useHeldStill } from '../useHeldStill';
import { useLinkedItem } from '../useLinkedItem';
import { HEADER, useMenuList } from '../useMenuList';
import { useOrderedBefore } from '../useOrderedBefore';
import { CategoryTabBar } from './CategoryTabBar';
import { LongPricing } from './LongPricing';
import { MenuHeader } from './MenuHeader';
import { MenuItemCard } from './MenuItemCard';
import { MenuOffer } from './MenuOffer';
import { MenuPointsCard } from './MenuPointsCard';
import { MenuSectionHeader } from './MenuSectionHeader';
import { NoSearchResultsCard } from './NoSearchResultsCard';

const contentOf = (row: MenuRow) => {
  if (row.kind === 'points') return <MenuPointsCard variant={row.variant} />;
  if (row.kind === 'offer') return <MenuOffer offer={row.offer} />;
  if (row.kind === 'product') return <MenuItemCard entry={row.entry} />;
  return <MenuSectionHeader {...row.section} hasOwnPizzas={row.hasOwnPizzas} />;
};

interface RowProps {
  row: MenuRow;
  isNear: boolean;
  onHeight: (key: string, height: number) => void;
  keepView: (key: string, view: View | null) => void;
}

/** Drawn anew only for another row: the list itself changes with every section that a scroll passes. */
const Row = memo(({ row, isNear, onHeight, keepView }: RowProps) => (
  <View
    ref={view => keepView(row.key, view)}
    onLayout={({ nativeEvent }) => onHeight(row.key, nativeEvent.layout.height)}
  >
    <NearScreen value={isNear}>{contentOf(row)}</NearScreen>
  </View>
));
Row.displayName = 'MenuRow';

interface Props {
  refreshing: boolean;
  /** When the list is pulled down. */
  onRefresh: () => unknown;
  /** Where the list is empty. */
  onReload: () => unknown;
}

/** What a store sells, by sections. */
export const MenuList = ({ refreshing, onRefresh, onReload }: Props) => {
  const [phrase, setPhrase] = useState('');
  const menuList = useAppSelector(({ menu }) => menu.menuList);
  const promotions = useAppSelector(menuPromotionsSelector);
  const { pointsCard, lastOrder, quickOrder } = useHeldStill(
    { pointsCard: useAppSelector(pointsCardSelector), ...useOrderedBefore() },
    refreshing,
  );
  const hasLevels = useAppSelector(shouldShowLoyalty);

  const sections = useMemo(
    () => menuSections(promotions, menuList, hasLevels),
    [promotions, menuList, hasLevels],
  );
  const isSearch = phrase.trim() !== '';
  const rows = useMemo(
    () => rowsOf(isSearch ? filterMenu(sections, phrase) : sections, isSearch, pointsCard),
    [sections, phrase, isSearch, pointsCard],
  );
  const { list, shown, active, onScroll, onHeight, keepView, scrollTo, handlers } = useMenuList(rows);
  const { tabs, pressTab } = useCategoryTabs(sections, pointsCard !== null, scrollTo);
  useLinkedItem(sections.length > 0, scrollTo);

  // A letter shows at once, what is found with it as soon as it is drawn.
  const search = useCallback((wanted: string) => startTransition(() => setPhrase(wanted)), []);

  return (
    <>
      <CategoryTabBar
        // In browsers, a tab that only moves reports no new place, so other tabs are measured anew.
        key={tabs.map(({ identifier }) => identifier).join()}
        sections={tabs}
        active={active}
        disabled={isSearch}
        onPress={pressTab}
      />
      <ScrollView
        ref={list}
        onScroll={onScroll}
        {...handlers}
        scrollEventThrottle={16}
        removeClippedSubviews
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        contentContainerStyle={styles.content}
      >
        <View onLayout={({ nativeEvent }) => onHeight(HEADER, nativeEvent.layout.height)}>
          <MenuHeader
            phrase={phrase}
            onSearch={search}
            scrollTo={scrollTo}
            lastOrder={lastOrder}
            quickOrder={quickOrder}
          />
        </View>
        <LongPricing>
          {shown.map(({ row, isNear }) => (
            <Row key={row.key} row={row} isNear={isNear} onHeight={onHeight} keepView={keepView} />
          ))}
        </LongPricing>
        {rows.length === 0 && (
          <NoSearchResultsCard phrase={phrase} onReturn={() => (isSearch ? search('') : onReload())} />
        )}
      </ScrollView>
      <UnseenNews text={rows.length === 0 ? strings.NO_RESULTS(phrase) : ''} />
    </>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: INSET, paddingBottom: TABBAR_HEIGHT + 120 },
});
