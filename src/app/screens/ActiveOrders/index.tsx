import { CART_BUTTON_HEIGHT } from '@components/CheckOrderBar';
import { LoadingWrapper } from '@components/LoadingWrapper';
import { NoOrdersCard } from '@components/NoOrdersCard';
import { TABBAR_WITH_NOTCH_HEIGHT } from '@constants/device';
import { shouldShowItemAsActive } from '@services/orders/status';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { getActiveOrders } from '@state/order/activeOrders';
import { colors } from '@theme/colors';
import { strings } from '@translations/orders';
import { useCallback, useEffect, useState } from 'react';
import { AppState, FlatList, StyleSheet } from 'react-native';
import { ActiveOrderCard } from './components/ActiveOrderCard';
import { CanceledOrderCard } from './components/CanceledOrderCard';

const INTERVAL = 15_000;

/** The orders under way, as they move on. */
export const ActiveOrders = ({ navigation }: ScreenProps<'ActiveOrders'>) => {
  const dispatch = useAppDispatch();
  const { activeOrders, activeOrdersLoading, activeOrdersError, pastOrders, canceledOrder } = useAppSelector(
    ({ order }) => order,
  );
  const [hasLoaded, setHasLoaded] = useState(activeOrders.length > 0);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const load = useCallback(async () => {
    await dispatch(getActiveOrders());
    setHasLoaded(true);
  }, [dispatch]);

  const refresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };

  useEffect(() => {
    load();
    const loadInSight = () => {
      if (navigation.isFocused() && AppState.currentState === 'active') load();
    };
    const timer = setInterval(loadInSight, INTERVAL);
    const stopListening = navigation.addListener('didFocus', loadInSight);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [load, navigation]);

  const orders = [...pastOrders.orders.filter(shouldShowItemAsActive), ...activeOrders];
  return (
    <LoadingWrapper loading={activeOrdersLoading} refreshed={hasLoaded}>
      <FlatList
        data={orders}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <ActiveOrderCard order={item} />}
        ListHeaderComponent={canceledOrder && <CanceledOrderCard order={canceledOrder} />}
        ListEmptyComponent={
          canceledOrder ? null : (
            <NoOrdersCard
              message={strings.NO_CURRENT_ORDER()}
              onAction={() => navigation.navigate('Menu')}
              isError={Boolean(activeOrdersError)}
              onErrorAction={load}
            />
          )
        }
        refreshing={isRefreshing}
        onRefresh={refresh}
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </LoadingWrapper>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.wildSand },
  content: { paddingTop: 12, paddingBottom: TABBAR_WITH_NOTCH_HEIGHT + CART_BUTTON_HEIGHT + 10 },
});
