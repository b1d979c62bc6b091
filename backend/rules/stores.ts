import type { DispatchMethod, DispatchType } from '../../wire/sets';
import type { Store } from '../../wire/stores';
import type { StoreRecord } from '../data/stores';
import { isOpen, openRanges, timeOfDay, wallClock } from './hours';

/** Returns the dispatch method behind a type. Public places count as deliveries, and places for cars as pick-ups. */
const methodOf = (type: DispatchType): DispatchMethod =>
  type === 'kz_delivery' || type === 'hotspot' ? 'kz_delivery' : 'in_store';

/** Returns a store's record for the app at this moment. */
export function storeAt(record: StoreRecord, now: Date, type?: DispatchType): Store {
  const { hours, closed_today, lacks, hides_desserts, ...store } = record;
  const ranges = openRanges(record, now);
  const time = wallClock(now);
  const delivery_open = record.delivery_open ?? isOpen(ranges, 'kz_delivery', time);
  const pick_up_open = record.pick_up_open ?? isOpen(ranges, 'in_store', time);
  const isOpenFor = { kz_delivery: delivery_open, in_store: pick_up_open };
  return {
    ...store,
    open: record.open ?? (type ? isOpenFor[methodOf(type)] : delivery_open && pick_up_open),
    delivery_open,
    pick_up_open,
    business_hours: ranges.map(({ day, dispatch_method, opening, closing }, index) => ({
      id: record.id * 100 + index,
      day,
      dispatch_method,
      opening_time: timeOfDay(opening),
      closing_time: timeOfDay(closing),
    })),
  };
}
