import { type DispatchMethod, type Weekday, weekdays } from '../../wire/sets';
import type { Hours } from '../data/structure/places';

/** A range in minutes since midnight, in the local time of the store and of this machine. */
interface OpenRange {
  day: Weekday;
  dispatch_method: DispatchMethod;
  opening: number;
  closing: number;
}

export interface WeeklyHours {
  hours: Partial<Record<DispatchMethod, Hours>>;
  /** Whether the store remains closed today. */
  closed_today: boolean;
}

const dayLength = 24 * 60;

const minutes = (time: string) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return hour * 60 + minute;
};

const following = (day: Weekday) => weekdays[(weekdays.indexOf(day) + 1) % weekdays.length] ?? day;

export const weekdayOf = (date: Date): Weekday => weekdays[(date.getDay() + 6) % 7] ?? 'monday';

/** Lists a week's opening hours. A range that crosses midnight is split into two. */
export function openRanges({ hours, closed_today }: WeeklyHours, now: Date): OpenRange[] {
  const openDays = weekdays.filter(day => !(closed_today && day === weekdayOf(now)));
  const methods = ['kz_delivery', 'in_store'] as const;
  return methods.flatMap(dispatch_method =>
    openDays.flatMap(day =>
      (hours[dispatch_method] ?? []).flatMap(([from, to]) => {
        const [opening, closing] = [minutes(from), minutes(to)];
        if (closing > opening) return [{ day, dispatch_method, opening, closing }];
        return [
          { day, dispatch_method, opening, closing: dayLength },
          { day: following(day), dispatch_method, opening: 0, closing },
        ];
      }),
    ),
  );
}

interface WallClock {
  day: Weekday;
  minute: number;
}

export const wallClock = (date: Date): WallClock => ({
  day: weekdayOf(date),
  minute: date.getHours() * 60 + date.getMinutes(),
});

export const isOpen = (ranges: readonly OpenRange[], method: DispatchMethod, { day, minute }: WallClock) =>
  ranges.some(
    range =>
      range.dispatch_method === method &&
      range.day === day &&
      range.opening <= minute &&
      minute < range.closing,
  );

/** Formats a time as stores send it. The end of a day is its last millisecond. */
export function timeOfDay(minute: number) {
  if (minute === dayLength) return '2000-01-01T23:59:59.999Z';
  return new Date(Date.UTC(2000, 0, 1, 0, minute)).toISOString();
}
