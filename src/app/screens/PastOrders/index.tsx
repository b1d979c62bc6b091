import { Loader } from '@components/Loader';
import { NoOrdersCard } from '@components/NoOrdersCard';
import { OrdersList } from '@components/OrdersList';
import { shouldShowItemAsActive } from '@services/orders/status';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { getMorePastOrders, getPastOrders } from '@state/order/pastOrders';
import { strings } from '@translations/orders';
import { useRefresh } from '@utils/useRefresh';
import { useCallback, useEffect, useState } from 'react';
import { PastOrderCard } from './PastOrderCard';

/** The completed orders, newest first. */
export const PastOrders = ({ navigation }: ScreenProps<'PastOrders'>) => {
  const dispatch = useAppDispatch();
  const { pastOrders, pastOrdersLoading, pastOrdersError } = useAppSelector(({ order }) => order);
  const [hasLoaded, setHasLoaded] = useState(pastOrders.orders.length > 0);

  const load = useCallback(async () => {
    await dispatch(getPastOrders());
    setHasLoaded(true);
  }, [dispatch]);

  useEffect(() => {
    load();
  }, [load]);

  const refresh = useRefresh(load);

  const orders = pastOrders.orders.filter(order => !shouldShowItemAsActive(order));
  return (
    <OrdersList
      loading={pastOrdersLoading}
      hasLoaded={hasLoaded}
      data={orders}
      renderItem={({ item }) => <PastOrderCard order={item} />}
      ListEmptyComponent={
        <NoOrdersCard
          message={strings.NO_PAST_ORDERS()}
          onAction={() => navigation.navigate('Menu')}
          isError={Boolean(pastOrdersError)}
          onErrorAction={refresh.onRefresh}
        />
      }
      ListFooterComponent={pastOrders.nextPage && pastOrdersLoading ? <Loader /> : null}
      onEndReached={() => dispatch(getMorePastOrders())}
      onEndReachedThreshold={0.5}
      {...refresh}
    />
  );
};
