/** The names of weekdays in stores' business hours. They are the same in every language. */
export const DAYS_OF_THE_WEEK = {
  MONDAY: 'monday',
  TUESDAY: 'tuesday',
  WEDNESDAY: 'wednesday',
  THURSDAY: 'thursday',
  FRIDAY: 'friday',
  SATURDAY: 'saturday',
  SUNDAY: 'sunday',
} as const;

export type Weekday = (typeof DAYS_OF_THE_WEEK)[keyof typeof DAYS_OF_THE_WEEK];

export const WEEKDAYS: readonly Weekday[] = Object.values(DAYS_OF_THE_WEEK);

/** The opening time of a range that continues from the evening before. */
export const DAY_STARTS = '2000-01-01T00:00:00.000Z';

/** The closing time of a range that continues on the next day. */
export const DAY_ENDS = '2000-01-01T23:59:59.999Z';
