import { shouldShowItemAsActive } from '@services/orders/status';
import { useAppSelector } from '@state/hooks';
import { catalogueOf } from '@state/menu/catalogue';
import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { isRepeatable } from './repeatable';

/** Returns the last order and the quick order, each only if the store sells everything in it. */
export const useOrderedBefore = () => {
  const quickOrderId = useAppSelector(({ auth }) => auth.currentUser?.quickOrderId);
  const last = useAppSelector(({ order }) =>
    order.pastOrders.orders.find(each => !shouldShowItemAsActive(each)),
  );
  const quick = useAppSelector(({ order }) => order.quickOrder);
  const catalogue = useAppSelector(catalogueOf, shallowEqual);

  return useMemo(
    () => ({
      lastOrder: last && isRepeatable(last, catalogue) ? last : null,
      quickOrder: quick && quickOrderId && isRepeatable(quick, catalogue) ? quick : null,
    }),
    [last, quick, quickOrderId, catalogue],
  );
};
