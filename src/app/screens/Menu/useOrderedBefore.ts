import { validateCartItems } from '@services/cart/availability';
import type { Order } from '@services/models/order';
import { groupOrderItems, orderedAgain } from '@services/orders/lines';
import { shouldShowItemAsActive } from '@services/orders/status';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { getPastOrders, getQuickOrder } from '@state/order/pastOrders';
import { catalogueOf } from '@state/order/verifyCart';
import { useEffect, useMemo } from 'react';
import { shallowEqual } from 'react-redux';

/** What the customer ordered last, and the quick order; each only while the store has all of it. */
export const useOrderedBefore = () => {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.currentUser?.id);
  const quickOrderId = useAppSelector(({ auth }) => auth.currentUser?.quickOrderId);
  const last = useAppSelector(({ order }) =>
    order.pastOrders.orders.find(each => !shouldShowItemAsActive(each)),
  );
  const quick = useAppSelector(({ order }) => order.quickOrder);
  const catalogue = useAppSelector(catalogueOf, shallowEqual);

  useEffect(() => {
    if (userId !== undefined) dispatch(getPastOrders());
  }, [dispatch, userId]);

  useEffect(() => {
    if (quickOrderId) dispatch(getQuickOrder());
  }, [dispatch, quickOrderId]);

  return useMemo(() => {
    const ifAvailable = (order: Order | null | undefined) => {
      const lines = groupOrderItems(order?.items ?? []).map(orderedAgain);
      const { missingItems } = validateCartItems(lines, catalogue);
      return order && lines.length > 0 && missingItems.length === 0 ? order : null;
    };
    return { lastOrder: ifAvailable(last), quickOrder: quickOrderId ? ifAvailable(quick) : null };
  }, [last, quick, quickOrderId, catalogue]);
};
