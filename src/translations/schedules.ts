import { DAY_ENDS, DAY_STARTS, WEEKDAYS } from '@constants/days';
import { type DateTime, dateToTime, diffDaysFromNow, getRequestedTime, weekdayOf } from '@utils/dates';
import type { OpeningHours, OpeningRange } from '@utils/openingHours';
import dayjs from 'dayjs';
import { strings } from './app';
import { getShortDay } from './names';
import { strings as orders } from './orders';

/** Formats a date: a close one by its name, such as "today", any other by weekday and date. */
export const dateToShowFormat = (date: DateTime) => {
  const days = diffDaysFromNow(date);
  if (days === 0) return strings.TODAY();
  if (days === 1) return strings.TOMORROW();
  return `${getShortDay(weekdayOf(dayjs(date).day()))} ${dayjs(date).format('DD/MM')}`;
};

const lastsAllDay = ({ openingTime, closingTime }: OpeningRange) =>
  openingTime === DAY_STARTS && closingTime === DAY_ENDS;

/** Returns the part after midnight of an evening's last range, if the next morning's first range continues it. */
const restOfNight = (evening: readonly OpeningRange[], morning: readonly OpeningRange[]) => {
  const last = evening.at(-1);
  const rest = morning[0];
  if (last?.closingTime !== DAY_ENDS || rest?.openingTime !== DAY_STARTS) return undefined;
  return lastsAllDay(last) || lastsAllDay(rest) ? undefined : rest;
};

/** Lists a day's ranges. A night that ends after midnight belongs to the day on which it begins. */
const withWholeNights = (
  yesterday: readonly OpeningRange[],
  today: readonly OpeningRange[],
  tomorrow: readonly OpeningRange[],
) => {
  const before = restOfNight(yesterday, today);
  const after = restOfNight(today, tomorrow);
  return today
    .filter(range => range !== before)
    .map(range =>
      after && range.closingTime === DAY_ENDS ? { ...range, closingTime: after.closingTime } : range,
    );
};

const rangesText = (ranges: readonly OpeningRange[]) =>
  ranges
    .map(({ openingTime, closingTime }) => `${dateToTime(openingTime)} - ${dateToTime(closingTime)}`)
    .sort()
    .join('  |  ');

export type ScheduleEntry = {
  startDay: string;
  /** The last day of the entry; absent if it concerns a single day. */
  endDay?: string;
  range: string;
};

/** Describes the day and the half-hour for which an order is scheduled. */
export const laterOrderText = (requestedTime: DateTime, isFetched: boolean) => {
  const { date, timeWindowStart, timeWindowEnd } = getRequestedTime(requestedTime);
  const text = isFetched ? orders.PICKUP_SCHEDULE : orders.DELIVERY_SCHEDULE;
  return text(date, `${timeWindowStart} hs - ${timeWindowEnd} hs`);
};

/** Summarises business hours: one entry for each series of days with the same hours. */
export const normalizeSchedules = (businessHours: OpeningHours | undefined): ScheduleEntry[] => {
  const rangesAt = (index: number) => businessHours?.[weekdayOf(index + 1)] ?? [];
  const entries: ScheduleEntry[] = [];
  let run: ScheduleEntry | undefined;
  WEEKDAYS.forEach((weekday, index) => {
    const range = rangesText(withWholeNights(rangesAt(index - 1), rangesAt(index), rangesAt(index + 1)));
    const label = getShortDay(weekday) ?? '';
    if (run && run.range === range) {
      run.endDay = label;
      return;
    }
    run = range ? { startDay: label, range } : undefined;
    if (run) entries.push(run);
  });
  return entries;
};
