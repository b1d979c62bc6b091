import { NextOpening } from '@components/ClosedStoreNotice/NextOpening';
import { EstimatedDeliveryTime } from '@components/EstimatedDeliveryTime';
import { DELIVERY_TYPES } from '@constants/delivery';
import type { Store } from '@services/models/store';
import { isClosed } from '@state/delivery/dispatchRules';

/** Shows when an order can be collected at a store, or when the store opens. */
export const PickUpTime = ({ store }: { store: Store }) =>
  isClosed(store, DELIVERY_TYPES.IN_STORE) ? (
    <NextOpening isSmall store={store} />
  ) : (
    <EstimatedDeliveryTime estimatedTime={store.pickUpWaitTime} />
  );
