import type { Weekday } from '@constants/days';
import { now } from './clock';
import { dateToTime, weekdayOf } from './dates';

/**
 * A range of business hours. Both times are UTC texts on 1 January 2000, and their hour and minute are the store's
 * local time.
 */
export type OpeningRange = { openingTime: string; closingTime: string };

export type OpeningHours = Readonly<Partial<Record<Weekday, readonly OpeningRange[]>>>;

type Store = { businessHours?: OpeningHours } | null | undefined;

const rangesOn = (store: Store, weekday = now().getDay()) => store?.businessHours?.[weekdayOf(weekday)];

/** Lists the times "HH:mm" at which the store opens today, or on the given weekday (0 is Sunday). */
export const getAllStoreOpeningTime = (store: Store, weekday?: number) =>
  rangesOn(store, weekday)?.map(({ openingTime }) => dateToTime(openingTime));

/** Lists the times "HH:mm" at which the store closes today. */
export const getAllStoreClosingTime = (store: Store) =>
  rangesOn(store)?.map(({ closingTime }) => dateToTime(closingTime));
