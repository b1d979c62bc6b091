import { DELIVERY_TYPES } from '@constants/delivery';
import type { ScheduledTime } from '@services/models/address';
import type { DispatchChoice } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { dateToShowFormat } from '@translations/schedules';
import { dateToTime, diffDaysFromNow, formatRequestedTime, getUTCNow } from '@utils/dates';
import { getDaysRange } from '@utils/deliverySlots';

type Slot = NonNullable<ScheduledTime['scheduledDeliveryTime']>;

export interface DeliveryDay extends NonNullable<ScheduledTime['scheduledDeliveryDay']> {
  slots: readonly Slot[];
}

/** The days on which the store can deliver an order for later, each with its half-hours. */
export const getDeliveryDays = (store: Store | null, hoursAhead = 0): DeliveryDay[] =>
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

/** Whether the time is chosen and still to come. One from an order before says nothing. */
const isAhead = (time: ScheduledTime | undefined): time is Schedule =>
  time?.scheduledDeliveryDay !== undefined &&
  time.scheduledDeliveryTime !== undefined &&
  diffDaysFromNow(time.scheduledDeliveryDay.date) >= 0 &&
  new Date(time.scheduledDeliveryTime.startTime) > getUTCNow();

/** The first of the times that still counts. */
export const resolveSchedule = (...times: readonly (ScheduledTime | undefined)[]): Schedule | null =>
  times.find(isAhead) ?? null;

/** As the backend wants it told. */
export const requestedTimeOf = ({ scheduledDeliveryDay, scheduledDeliveryTime }: Schedule) =>
  formatRequestedTime(scheduledDeliveryDay.date, dateToTime(scheduledDeliveryTime.startTime));

/** A closed store delivers at a time that the customer names. */
export const needsSchedule = ({ store, type }: DispatchChoice) =>
  type === DELIVERY_TYPES.KZ_DELIVERY && 'open' in store && !store.open;
