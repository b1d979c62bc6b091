import { NoOrdersCard } from '@components/NoOrdersCard';
import { OrdersList } from '@components/OrdersList';
import type { Order } from '@services/models/order';
import { isReplaced, shouldShowItemAsActive } from '@services/orders/status';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { getActiveOrders } from '@state/order/activeOrders';
import { followOrders } from '@state/order/followOrder';
import { strings } from '@translations/orders';
import { useRefresh } from '@utils/useRefresh';
import { useCallback, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { ActiveOrderCard } from './components/ActiveOrderCard';
import { CanceledOrderCard } from './components/CanceledOrderCard';

const INTERVAL = 15_000;

/** The active orders with their progress. */
export const ActiveOrders = ({ navigation }: ScreenProps<'ActiveOrders'>) => {
  const dispatch = useAppDispatch();
  const { activeOrders, activeOrdersLoading, activeOrdersError, pastOrders, canceledOrder } = useAppSelector(
    ({ order }) => order,
  );
  const [hasLoaded, setHasLoaded] = useState(activeOrders.length > 0);

  const load = useCallback(() => {
    // An earlier order with an unknown result may be among the active ones by now.
    dispatch(followOrders(0));
    return dispatch(getActiveOrders());
  }, [dispatch]);
  const refresh = useRefresh(load);

  const loadInSight = useCallback(() => {
    if (navigation.isFocused() && AppState.currentState === 'active') load();
  }, [load, navigation]);

  useEffect(() => {
    load();
    return navigation.addListener('didFocus', loadInSight);
  }, [load, loadInSight, navigation]);

  // A newer request replaces an older one, so the next begins only when the last has ended.
  useEffect(() => {
    if (activeOrdersLoading) return () => setHasLoaded(true);
    const timer = setInterval(loadInSight, INTERVAL);
    return () => clearInterval(timer);
  }, [activeOrdersLoading, loadInSight]);

  const known = [...pastOrders.orders, ...activeOrders];
  const isActive = ({ id }: Order) => activeOrders.some(order => order.id === id);
  const orders = [
    // The two lists are loaded one after the other, so an order may be in both for a moment.
    ...pastOrders.orders.filter(order => shouldShowItemAsActive(order) && !isActive(order)),
    ...activeOrders.filter(order => !isReplaced(order, known)),
  ];
  const noOrders = (
    <NoOrdersCard
      message={strings.NO_CURRENT_ORDER()}
      onAction={() => navigation.navigate('Menu')}
      isError={Boolean(activeOrdersError)}
      onErrorAction={load}
    />
  );
  // Recent gift cards are shown even if the active orders can't be loaded.
  const lacksActiveOrders = orders.length > 0 && activeOrders.length === 0 && Boolean(activeOrdersError);
  return (
    <OrdersList
      loading={activeOrdersLoading}
      hasLoaded={hasLoaded}
      data={orders}
      renderItem={({ item }) => <ActiveOrderCard order={item} />}
      ListHeaderComponent={canceledOrder && <CanceledOrderCard order={canceledOrder} />}
      ListEmptyComponent={canceledOrder ? null : noOrders}
      ListFooterComponent={lacksActiveOrders ? noOrders : null}
      {...refresh}
    />
  );
};
