import { now } from './clock';
import { getUTCNow, weekdayOf } from './dates';
import { createArray } from './lists';
import type { OpeningHours, OpeningRange } from './openingHours';

/** Half an hour for a delivery. The UTC hours and minutes are the store's local time. */
export type DeliverySlot = { startTime: Date; endTime: Date };

export type DeliveryDay = { date: Date; deliveryRanges: DeliverySlot[] };

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const SLOT = 30 * MINUTE;

/** Rounds a time down to a quarter past or to the full hour. */
const snappedTime = (time: string) => {
  const minutes = Math.floor((Date.parse(time) % DAY) / MINUTE);
  return (minutes % 30 === 15 ? minutes - 15 : minutes) * MINUTE;
};

const slotsOf = ({ openingTime, closingTime }: OpeningRange, midnight: number): DeliverySlot[] => {
  const opening = midnight + snappedTime(openingTime);
  const count = Math.ceil((midnight + snappedTime(closingTime) - opening) / SLOT);
  return createArray(Math.max(count, 0)).map((_, index) => ({
    startTime: new Date(opening + index * SLOT),
    endTime: new Date(opening + (index + 1) * SLOT),
  }));
};

const inDays = (date: Date, days: number) => {
  const moved = new Date(date);
  moved.setDate(date.getDate() + days);
  return moved;
};

/**
 * Lists the days for which an order can be scheduled, with their slots. Slots begin after the store's waiting time, and
 * end within the hours ahead for which it takes orders.
 */
export const getDaysRange = (
  hoursAhead: number,
  businessHours: OpeningHours,
  waitingMinutes = 0,
): DeliveryDay[] | undefined => {
  const count = Math.trunc(hoursAhead / 24) + 1;
  if (count <= 0) return undefined;

  const present = now();
  const wallClock = Math.floor(getUTCNow().getTime() / MINUTE) * MINUTE;
  const today = wallClock - (wallClock % DAY);
  const earliest = wallClock + waitingMinutes * MINUTE;
  const latest = wallClock + hoursAhead * HOUR;

  return createArray(count).map((_, index) => {
    const date = inDays(present, index);
    const slots = (businessHours[weekdayOf(date.getDay())] ?? []).flatMap(range =>
      slotsOf(range, today + index * DAY),
    );
    return {
      date,
      deliveryRanges: slots.filter(
        ({ startTime, endTime }) => startTime.getTime() > earliest && endTime.getTime() <= latest,
      ),
    };
  });
};
