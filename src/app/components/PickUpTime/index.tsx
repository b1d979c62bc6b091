import { NextOpening } from '@components/ClosedStoreNotice/NextOpening';
import { EstimatedDeliveryTime } from '@components/EstimatedDeliveryTime';
import { DELIVERY_TYPES } from '@constants/delivery';
import type { Store } from '@services/models/store';
import { isClosed } from '@state/delivery/dispatchRules';

/** How soon an order can be fetched from a store, or when that opens. */
export const PickUpTime = ({ store }: { store: Store }) =>
  isClosed(store, DELIVERY_TYPES.IN_STORE) ? (
    <NextOpening isSmall store={store} />
  ) : (
    <EstimatedDeliveryTime estimatedTime={store.pickUpWaitTime} />
  );
