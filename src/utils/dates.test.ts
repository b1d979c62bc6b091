import type { Country } from '@constants/countries';
import { inCountry } from '../../test/country';

const at = (time: string, country: Country = 'cl') =>
  inCountry(country, () => {
    const { setClock } = require('./clock') as typeof import('./clock');
    setClock(() => new Date(time));
    return require('./dates') as typeof import('./dates');
  });

test('dates and times of the backend are read in UTC', () => {
  const { dateFormat, dateToTime } = at('2026-05-04T12:00:00');
  expect(dateFormat('2026-05-04T01:30:00.000Z')).toBe('04/05/2026');
  expect(dateFormat('1990-03-05')).toBe('05/03/1990');
  expect(dateToTime('2000-01-01T23:59:59.999Z')).toBe('23:59');
});

test('an order of half past nine in the evening has the customer’s date, not that of Greenwich', () => {
  expect(at('2026-05-04T12:00:00').calendarText('2026-05-04T01:30:00.000Z')).toBe('03/05/2026');
});

test('a birth date goes out year first', () => {
  const { dateForRequest } = at('2026-05-04T12:00:00');
  expect(['05/03/1990', '', undefined].map(dateForRequest)).toEqual(['1990-03-05', '', undefined]);
});

test('a requested time carries the offset of its own day', () => {
  const { formatRequestedTime } = at('2024-04-05T20:00:00');
  expect(formatRequestedTime(new Date('2024-04-06T20:00:00'), '13:30')).toBe('2024-04-06T13:30-03:00');
  expect(formatRequestedTime(new Date('2024-04-07T20:00:00'), '13:30')).toBe('2024-04-07T13:30-04:00');
});

test('a requested time that is skipped when summer time begins is the first one after it', () => {
  const { formatRequestedTime } = at('2024-09-07T20:00:00');
  expect(formatRequestedTime(new Date('2024-09-08T20:00:00'), '00:00')).toBe('2024-09-08T01:00-03:00');
});

test('a long date is in the country’s language', () => {
  const date = '2026-05-04T12:00:00';
  expect(at(date).dateToHumanFormat(date)).toBe('4 de mayo de 2026');
  expect(at(date, 'pt').dateToHumanFormat(date)).toBe('4 de maio de 2026');
});

test('a window around a time is local', () => {
  const { getRequestedTime, mapCanceledDate } = at('2026-05-04T12:00:00');
  expect(getRequestedTime('2026-05-04T23:45:00')).toEqual({
    date: '04/05',
    timeWindowStart: '23:45',
    timeWindowEnd: '00:15',
  });
  expect(mapCanceledDate('2026-05-04T23:45:00')).toBe('04/05/2026, 23:45');
});

test.each([
  ['09:00', '21:30', true],
  ['21:30', '23:00', true],
  ['09:00', '21:29', false],
  ['22:00', '02:00', false],
  ['20:00', '02:00', false],
])('at 21:30, that it is between %s and %s is %p', (start, end, between) => {
  expect(at('2026-05-04T21:30:00').isBetween(start, end)).toBe(between);
});

test('the store’s wall clock shows the device’s local date and time', () => {
  expect(at('2026-05-04T22:30:00').getUTCNow().toISOString()).toBe('2026-05-04T22:30:00.000Z');
});

test('birth dates end a year before today, at one in the morning', () => {
  const { lastYear, oldDate } = at('2024-02-29T12:00:00');
  expect(lastYear()).toEqual(new Date(2023, 2, 1, 1));
  expect(oldDate()).toEqual(new Date(1930, 0, 1, 1));
});

test('the hour that comes twice when summer time ends belongs to its day', () => {
  const { isToday } = at('2027-04-04T03:05:00Z');
  expect(['2027-04-03T12:00', '2027-04-04T12:00'].map(isToday)).toEqual([true, false]);
});
