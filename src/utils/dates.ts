import { COUNTRY_LANGUAGE } from '@constants/countryConstants';
import { WEEKDAYS, type Weekday } from '@constants/days';
import dayjs from 'dayjs';
import 'dayjs/locale/es';
import 'dayjs/locale/pt';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import { now } from './clock';

dayjs.extend(utc);
dayjs.extend(localizedFormat);

export type DateTime = Date | string | number;

/** Returns the weekday for a number from the device's clock, where 0 is Sunday. */
export const weekdayOf = (index: number): Weekday => WEEKDAYS.at((index - 1) % WEEKDAYS.length) ?? 'sunday';

/** Formats a date without a time of day, such as a birthday. It is read in UTC. */
export const dateFormat = (date: DateTime) => dayjs.utc(date).format('DD/MM/YYYY');

/** Formats a time in UTC, which is the store's local time in business hours and delivery slots. */
export const dateToTime = (date: DateTime) => dayjs.utc(date).format('HH:mm');

export const getTime = dateToTime;

/** Converts "DD/MM/YYYY" to "YYYY-MM-DD". */
export const dateForRequest = (date: string | undefined) => date?.split('/').reverse().join('-');

/** Joins a day and a store's local time. An hour that is skipped when summer time begins becomes the next one. */
export const formatRequestedTime = (day: DateTime, time: string) =>
  dayjs(`${dayjs(day).format('YYYY-MM-DD')}T${time}`).format('YYYY-MM-DDTHH:mmZ');

export const getRequestedTime = (date: DateTime, minutes = 30) => ({
  date: dayjs(date).format('DD/MM'),
  timeWindowStart: dayjs(date).format('HH:mm'),
  timeWindowEnd: dayjs(date).add(minutes, 'minute').format('HH:mm'),
});

export const mapCanceledDate = (date: DateTime) => dayjs(date).format('DD/MM/YYYY, HH:mm');

/** Formats a date as day, month's name and year. */
export const dateToHumanFormat = (date: DateTime = now()) =>
  dayjs(date).locale(COUNTRY_LANGUAGE).format('LL');

/** Counts the days from today to a date. It does so in UTC, where every day has 24 hours. */
export const diffDaysFromNow = (date: DateTime) => {
  const dayOf = (moment: DateTime) => dayjs(moment).utc(true).startOf('day');
  return dayOf(date).diff(dayOf(now()), 'day');
};

export const deliveryDateTimeFormat = (chosen: {
  scheduledDeliveryDay: { name: string };
  scheduledDeliveryTime: { format: string };
}) => `${chosen.scheduledDeliveryDay.name} - ${chosen.scheduledDeliveryTime.format}`;

/** Formats a time as "HH:mm" by the device's clock. */
export const clockTimeOf = (moment: DateTime) => dayjs(moment).format('HH:mm');

export const getCurrentTime = () => clockTimeOf(now());

export const isToday = (moment: DateTime) => diffDaysFromNow(moment) === 0;

/** Whether the current time is between two times "HH:mm" of the same day, both included. */
export const isBetween = (start: string, end: string) => {
  const time = getCurrentTime();
  return start <= time && time <= end;
};

/** Returns the store's local time as a UTC date: its UTC hour is the hour that the device shows. */
export const getUTCNow = () => dayjs(now()).utc(true).toDate();

/** Returns one o'clock on a day, because midnight may be missing when summer time begins. */
const earlyOn = (year: number, month: number, day: number) => new Date(year, month, day, 1);

/** The latest birth date that a customer can choose. */
export const lastYear = () => {
  const today = now();
  return earlyOn(today.getUTCFullYear() - 1, today.getUTCMonth(), today.getUTCDate());
};

/** The earliest birth date that a customer can choose. */
export const oldDate = () => earlyOn(1930, 0, 1);

/** Formats a date as "DD/MM/YYYY" in the device's time zone. */
export const calendarText = (date: DateTime) => dayjs(date).format('DD/MM/YYYY');

/** Returns the day on which a date picker opens, for a text "DD/MM/YYYY". */
export const getCurrentDatePicker = (text: string | undefined) => {
  const [day, month, year] = (text ?? '').split('/').map(Number);
  return day && month && year ? earlyOn(year, month - 1, day) : now();
};
