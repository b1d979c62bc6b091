import { isDelivery } from '@services/delivery/dispatchTypes';
import type { ScheduledTime } from '@services/models/address';
import type { DispatchChoice } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { dateToShowFormat } from '@translations/schedules';
import { dateToTime, formatRequestedTime } from '@utils/dates';
import { getDaysRange } from '@utils/deliverySlots';
import { isClosed } from './dispatchRules';

type Slot = NonNullable<ScheduledTime['scheduledDeliveryTime']>;

export interface DeliveryDay extends NonNullable<ScheduledTime['scheduledDeliveryDay']> {
  slots: readonly Slot[];
}

/** The days on which the store can deliver an order for later, each with its half-hours. */
export const getDeliveryDays = (store: Store | null | undefined, hoursAhead = 0): DeliveryDay[] =>
  (getDaysRange(hoursAhead, store?.businessHours ?? {}, store?.deliveryWaitTime) ?? []).map(
    ({ date, deliveryRanges }, id) => ({
      id,
      option: id,
      name: dateToShowFormat(date),
      date,
      slots: deliveryRanges.map(({ startTime, endTime }, index) => ({
        startTime,
        endTime,
        format: `${dateToTime(startTime)} - ${dateToTime(endTime)}`,
        index,
      })),
    }),
  );

export type Schedule = Required<ScheduledTime>;

/**
 * The first of the times at which an order can still be had, under the day's present name. One that was chosen for an
 * order before, or for another store, may be no such time.
 */
export const getScheduledDelivery = (
  days: readonly DeliveryDay[],
  ...times: readonly (ScheduledTime | undefined)[]
): Schedule | null => {
  for (const wanted of times) {
    const start = wanted?.scheduledDeliveryTime && new Date(wanted.scheduledDeliveryTime.startTime).getTime();
    for (const { slots, ...scheduledDeliveryDay } of days) {
      const slot = slots.find(({ startTime }) => new Date(startTime).getTime() === start);
      if (slot) return { scheduledDeliveryDay, scheduledDeliveryTime: slot };
    }
  }
  return null;
};

/** As the backend wants it told. */
export const requestedTimeOf = ({ scheduledDeliveryDay, scheduledDeliveryTime }: Schedule) =>
  formatRequestedTime(scheduledDeliveryDay.date, dateToTime(scheduledDeliveryTime.startTime));

/** A closed store delivers at a time that the customer names. */
export const needsSchedule = ({ store, type }: DispatchChoice) =>
  isDelivery(type) && !('stores' in store) && isClosed(store, type);
