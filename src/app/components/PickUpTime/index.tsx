import { NextOpening } from '@components/ClosedStoreNotice/NextOpening';
import { EstimatedDeliveryTime } from '@components/EstimatedDeliveryTime';
import type { Store } from '@services/models/store';

/** How soon an order can be fetched from a store, or when that opens. */
export const PickUpTime = ({ store }: { store: Store }) =>
  store.pickUpOpen ? (
    <EstimatedDeliveryTime estimatedTime={store.pickUpWaitTime} />
  ) : (
    <NextOpening isSmall store={store} />
  );
