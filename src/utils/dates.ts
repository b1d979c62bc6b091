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

/** As the device's clock counts them: 0 is Sunday. */
export const weekdayOf = (index: number): Weekday => WEEKDAYS.at((index - 1) % WEEKDAYS.length) ?? 'sunday';

/** The date in UTC: of what has no time of day, such as a birthday. */
export const dateFormat = (date: DateTime) => dayjs.utc(date).format('DD/MM/YYYY');

/** The time in UTC, which is the store's wall clock for business hours and delivery slots. */
export const dateToTime = (date: DateTime) => dayjs.utc(date).format('HH:mm');

export const getTime = dateToTime;

/** From "DD/MM/YYYY" to "YYYY-MM-DD". */
export const dateForRequest = (date: string | undefined) => date?.split('/').reverse().join('-');

/** A store's time on a day, with the offset that the device's time zone has then. */
export const formatRequestedTime = (day: DateTime, time: string) => {
  const requested = `${dayjs(day).format('YYYY-MM-DD')}T${time}`;
  return requested + dayjs(requested).format('Z');
};

export const getRequestedTime = (date: DateTime, minutes = 30) => ({
  date: dayjs(date).format('DD/MM'),
  timeWindowStart: dayjs(date).format('HH:mm'),
  timeWindowEnd: dayjs(date).add(minutes, 'minute').format('HH:mm'),
});

export const mapCanceledDate = (date: DateTime) => dayjs(date).format('DD/MM/YYYY, HH:mm');

/** Day, month by name and year. */
export const dateToHumanFormat = (date: DateTime = now()) =>
  dayjs(date).locale(COUNTRY_LANGUAGE).format('LL');

/** How many days after today the date lies. Counted in UTC, where every day has 24 hours. */
export const diffDaysFromNow = (date: DateTime) => {
  const dayOf = (moment: DateTime) => dayjs(moment).utc(true).startOf('day');
  return dayOf(date).diff(dayOf(now()), 'day');
};

export const deliveryDateTimeFormat = (chosen: {
  scheduledDeliveryDay: { name: string };
  scheduledDeliveryTime: { format: string };
}) => `${chosen.scheduledDeliveryDay.name} - ${chosen.scheduledDeliveryTime.format}`;

/** "HH:mm" on the device's clock. */
export const clockTimeOf = (moment: DateTime) => dayjs(moment).format('HH:mm');

export const getCurrentTime = () => clockTimeOf(now());

export const isToday = (moment: DateTime) => dayjs(moment).isSame(now(), 'day');

/** Whether it is now between two times "HH:mm" of one day, both included. */
export const isBetween = (start: string, end: string) => {
  const time = getCurrentTime();
  return start <= time && time <= end;
};

/** The present on the store's wall clock: the UTC date and time that read as the device's local ones. */
export const getUTCNow = () => dayjs(now()).utc(true).toDate();

/** One in the morning, since a day's midnight may be missing when summer time begins. */
const earlyOn = (year: number, month: number, day: number) => new Date(year, month, day, 1);

/** The latest birth date that can be chosen. */
export const lastYear = () => {
  const today = now();
  return earlyOn(today.getUTCFullYear() - 1, today.getUTCMonth(), today.getUTCDate());
};

/** The earliest birth date that can be chosen. */
export const oldDate = () => earlyOn(1930, 0, 1);

/** The day that the customer's calendar shows at that moment. */
export const calendarText = (date: DateTime) => dayjs(date).format('DD/MM/YYYY');

/** The day that a date picker opens on for a text "DD/MM/YYYY". */
export const getCurrentDatePicker = (text: string | undefined) => {
  const [day, month, year] = (text ?? '').split('/').map(Number);
  return day && month && year ? earlyOn(year, month - 1, day) : now();
};
