/** The weekdays of business hours, in every language. */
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

/** When a range opens that goes on from the night before. */
export const DAY_STARTS = '2000-01-01T00:00:00.000Z';

/** When a range closes that goes on into the next day. */
export const DAY_ENDS = '2000-01-01T23:59:59.999Z';
