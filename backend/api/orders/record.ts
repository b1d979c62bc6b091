import type { OrderRecord } from '../../../wire/orders';
import type { Scene } from '../../core/scene';
import { courierProgress } from '../../rules/orderSteps';
import type { Order } from '../../state/orders';

const between = (from: number, to: number, part: number) => Number((from + (to - from) * part).toFixed(6));

/**
 * Returns the courier's position, which moves in a straight line from the store. On the first third of the way, another
 * customer is served before.
 */
function trackingInfo({ world, clock }: Scene, order: Order): OrderRecord['tracking_info'] {
  const part = courierProgress(order, clock.now());
  const store = world.places.stores.find(({ id }) => id === order.store_id);
  const { delivery_latitude, delivery_longitude } = order;
  if (part === undefined || !store || delivery_latitude === null || delivery_longitude === null) return null;
  return {
    queue_size: part < 1 / 3 ? 1 : 0,
    latitude: between(Number(store.latitude), delivery_latitude, part),
    longitude: between(Number(store.longitude), delivery_longitude, part),
  };
}

/** An order as its owner sees it at this moment. */
export function orderRecord(scene: Scene, order: Order): OrderRecord {
  const { way, counts_from, invited_by, gift_card_senders, bound_to, apartment_details, ...record } = order;
  return {
    ...record,
    user_id: String(order.user_id),
    for_later: order.requested_time !== null,
    tracking_info: trackingInfo(scene, order),
  };
}
