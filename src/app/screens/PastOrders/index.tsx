import { CART_BUTTON_HEIGHT } from '@components/CheckOrderBar';
import { Loader } from '@components/Loader';
import { LoadingWrapper } from '@components/LoadingWrapper';
import { NoOrdersCard } from '@components/NoOrdersCard';
import { TABBAR_WITH_NOTCH_HEIGHT } from '@constants/device';
import { shouldShowItemAsActive } from '@services/orders/status';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { getMorePastOrders, getPastOrders } from '@state/order/pastOrders';
import { colors } from '@theme/colors';
import { strings } from '@translations/orders';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { PastOrderCard } from './PastOrderCard';

/** The orders that are over, newest first. */
export const PastOrders = ({ navigation }: ScreenProps<'PastOrders'>) => {
  const dispatch = useAppDispatch();
  const { pastOrders, pastOrdersLoading, pastOrdersError } = useAppSelector(({ order }) => order);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [hasLoaded, setHasLoaded] = useState(pastOrders.orders.length > 0);

  const load = useCallback(async () => {
    await dispatch(getPastOrders());
    setHasLoaded(true);
  }, [dispatch]);

  useEffect(() => {
    load();
  }, [load]);

  const refresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };

  const orders = pastOrders.orders.filter(order => !shouldShowItemAsActive(order));
  return (
    <LoadingWrapper loading={pastOrdersLoading} refreshed={hasLoaded}>
      <FlatList
        data={orders}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <PastOrderCard order={item} />}
        ListEmptyComponent={
          <NoOrdersCard
            message={strings.NO_PAST_ORDERS()}
            onAction={() => navigation.navigate('Menu')}
            isError={Boolean(pastOrdersError)}
            onErrorAction={refresh}
          />
        }
        ListFooterComponent={pastOrders.nextPage && pastOrdersLoading ? <Loader /> : null}
        onEndReached={() => dispatch(getMorePastOrders())}
        onEndReachedThreshold={0.5}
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
