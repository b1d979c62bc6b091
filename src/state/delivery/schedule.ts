import { deliveryService } from '@services/delivery';
import { isDelivery } from '@services/delivery/dispatchTypes';
import type { DispatchChoice, Schedule } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { dateToShowFormat } from '@translations/schedules';
import { now } from '@utils/clock';
import { dateToTime, formatRequestedTime } from '@utils/dates';
import { getDaysRange } from '@utils/deliverySlots';
import { isClosed } from './dispatchRules';

type Slot = Schedule['scheduledDeliveryTime'];

export type DeliveryDay = Schedule['scheduledDeliveryDay'] & { slots: readonly Slot[] };

/** Lists the days on which the store can deliver a scheduled order, with their half-hour slots. */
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

/**
 * Returns the first of the given times that is still available, with the day's current name. A time chosen earlier or
 * for another store may no longer be.
 */
export const getScheduledDelivery = (
  days: readonly DeliveryDay[],
  ...times: readonly (Schedule | null)[]
): Schedule | null => {
  for (const wanted of times) {
    const start = wanted && new Date(wanted.scheduledDeliveryTime.startTime).getTime();
    for (const { slots, ...scheduledDeliveryDay } of days) {
      const slot = slots.find(({ startTime }) => new Date(startTime).getTime() === start);
      if (slot) return { scheduledDeliveryDay, scheduledDeliveryTime: slot };
    }
  }
  return null;
};

/** Converts a scheduled time to the backend's format. */
export const requestedTimeOf = ({ scheduledDeliveryDay, scheduledDeliveryTime }: Schedule) =>
  formatRequestedTime(scheduledDeliveryDay.date, dateToTime(scheduledDeliveryTime.startTime));

export const isToCome = (schedule: Schedule) => new Date(requestedTimeOf(schedule)) > now();

/** The time for which the device's last choice was scheduled, if it is still to come. */
export const getKeptTime = async (): Promise<Schedule | null> => {
  const kept = await deliveryService.getDeliveryTime();
  return kept && isToCome(kept) ? kept : null;
};

/** Whether the order needs a scheduled time, because the store is closed. */
export const needsSchedule = ({ store, type }: DispatchChoice) =>
  isDelivery(type) && !('stores' in store) && isClosed(store, type);
