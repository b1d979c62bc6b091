import { CheckOrderBar } from '@components/CheckOrderBar';
import { Loader } from '@components/Loader';
import { NoConnectionView } from '@components/withNetworkError/NoConnectionView';
import { TABBAR_HEIGHT } from '@constants/device';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { arePromptsReady, getMenuModals } from '@state/menu/prompts';
import { menuPromotionsSelector } from '@state/offer/selectors';
import { quickOrderToCart } from '@state/order/quickOrder';
import { colors } from '@theme/colors';
import { useRefresh } from '@utils/useRefresh';
import { memo, useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BannerCarousel } from './components/BannerCarousel';
import { CategoryTabBar } from './components/CategoryTabBar';
import { MenuItemCard } from './components/MenuItemCard';
import { MenuPointsCard } from './components/MenuPointsCard';
import { MenuSearchBar } from './components/MenuSearchBar';
import { MenuSectionHeader } from './components/MenuSectionHeader';
import { NoSearchResultsCard } from './components/NoSearchResultsCard';
import { OfferCartLine } from './components/OfferCartLine';
import { OfferItem } from './components/OfferItem';
import { OrderBuilderOfferItem } from './components/OrderBuilderOfferItem';
import { RepeatLastOrderCard } from './components/RepeatLastOrderCard';
import { pointsCardSelector } from './pointsCard';
import { type MenuRow, rowsOf } from './rows';
import { filterMenu, menuSections } from './sections';
import { useBannerPress } from './useBannerPress';
import { useCatalogue } from './useCatalogue';
import { useCategoryTabs } from './useCategoryTabs';
import { useCustomerLoads } from './useCustomerLoads';
import { useLinkedItem } from './useLinkedItem';
import { useMenuList } from './useMenuList';
import { useOrderedBefore } from './useOrderedBefore';
import { useSurvey } from './useSurvey';

/** Drawn anew only for another row: the list itself changes with every section that a scroll passes. */
const Row = memo(({ row }: { row: MenuRow }) => {
  if (row.kind === 'points') return <MenuPointsCard variant={row.variant} />;
  if (row.kind === 'classicOffer') return <OfferItem offer={row.offer} />;
  if (row.kind === 'offer') return <OrderBuilderOfferItem offer={row.offer} />;
  if (row.kind === 'line') return <OfferCartLine line={row.line} isClassic={row.isClassic} />;
  if (row.kind === 'product') return <MenuItemCard entry={row.entry} />;
  return <MenuSectionHeader {...row.section} hasOwnPizzas={row.hasOwnPizzas} />;
});

const renderRow = ({ item }: { item: MenuRow }) => <Row row={item} />;

/** What the chosen store sells. */
export const Menu = () => {
  const dispatch = useAppDispatch();
  const { isLoading, hasFailed, reload } = useCatalogue();
  const [phrase, setPhrase] = useState('');
  const menuList = useAppSelector(({ menu }) => menu.menuList);
  const banners = useAppSelector(({ menu }) => menu.banners);
  const promotions = useAppSelector(menuPromotionsSelector);

  const pointsCard = useAppSelector(pointsCardSelector);
  const hasLevels = useAppSelector(({ settings }) => Boolean(settings.remoteConfigValues.showLoyalty));
  const isClassic = useAppSelector(({ settings }) => !settings.remoteConfigValues.showOrderBuilder);
  const cart = useAppSelector(state => state.cart.prices.items);
  const canPrompt = useAppSelector(arePromptsReady);
  const { lastOrder, quickOrder } = useOrderedBefore();

  const sections = useMemo(
    () => menuSections(promotions, menuList, hasLevels),
    [promotions, menuList, hasLevels],
  );
  const isSearch = phrase.trim() !== '';
  const rows = useMemo(
    () => rowsOf(isSearch ? filterMenu(sections, phrase) : sections, isSearch, pointsCard, cart, isClassic),
    [sections, phrase, isSearch, pointsCard, cart, isClassic],
  );
  const { list, active, getItemLayout, onScroll, scrollTo, onHeaderLayout, handlers } = useMenuList(rows);
  const pressBanner = useBannerPress(scrollTo);
  const { tabs, pressTab } = useCategoryTabs(sections, pointsCard !== null, scrollTo);
  useLinkedItem(!isLoading && !hasFailed && sections.length > 0, scrollTo);

  useCustomerLoads();
  useSurvey();

  useEffect(() => {
    dispatch(cartActions.getStoredCart());
  }, [dispatch]);

  useEffect(() => {
    if (canPrompt) dispatch(getMenuModals());
  }, [dispatch, canPrompt]);

  const refresh = useRefresh(reload);

  if (isLoading && !refresh.refreshing) return <Loader pizzaBox />;
  if (hasFailed) return <NoConnectionView handleConnectivity={reload} />;

  return (
    <View style={styles.screen}>
      <CategoryTabBar sections={tabs} active={active} disabled={isSearch} onPress={pressTab} />
      <FlatList
        ref={list}
        data={rows}
        renderItem={renderRow}
        keyExtractor={({ key }) => key}
        getItemLayout={getItemLayout}
        onScroll={onScroll}
        {...handlers}
        scrollEventThrottle={16}
        initialNumToRender={4}
        maxToRenderPerBatch={4}
        windowSize={7}
        keyboardShouldPersistTaps="handled"
        {...refresh}
        ListHeaderComponent={
          <View onLayout={({ nativeEvent }) => onHeaderLayout(nativeEvent.layout.height)}>
            <MenuSearchBar phrase={phrase} onChange={setPhrase} />
            {!isSearch && (
              <>
                <BannerCarousel
                  onQuickOrder={quickOrder && (() => dispatch(quickOrderToCart()))}
                  banners={banners}
                  onPress={pressBanner}
                />
                {lastOrder && <RepeatLastOrderCard order={lastOrder} />}
              </>
            )}
          </View>
        }
        ListEmptyComponent={
          <NoSearchResultsCard phrase={phrase} onReturn={() => (isSearch ? setPhrase('') : reload())} />
        }
        contentContainerStyle={styles.content}
      />
      <CheckOrderBar />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: 16, paddingBottom: TABBAR_HEIGHT + 120 },
});
