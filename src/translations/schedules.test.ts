/*
 * Checks how dates, opening hours and orders for later are put into words. The tests go through
 * `at`, which sets the country, the texts and the clock before it returns the module, so the
 * results don't depend on the day of the run. Opening hours are written as short texts, which
 * `ranges` and `week` turn into the input of `normalizeSchedules`.
 */
import { COUNTRIES, type Country } from '@constants/countries';
import type { Weekday } from '@constants/days';
import type { OpeningRange } from '@utils/openingHours';
import { inCountry } from '../../test/country';
import { loadSharedTexts } from '../../test/texts';

const at = (time: string, country: Country = 'cl') =>
  inCountry(country, () => {
    loadSharedTexts();
    // Required in the same callback as `schedules`, so that both work with the same clock.
    const { setClock } = require('@utils/clock') as typeof import('@utils/clock');
    setClock(() => new Date(time));
    return require('./schedules') as typeof import('./schedules');
  });

test('days near today have names, in the evening too', () => {
  const { dateToShowFormat } = at('2026-05-04T22:30:00');
  // Calendar days count, not spans of 24 hours: at 22:30, midnight is only 90 minutes away but
  // already tomorrow.
  const labels = ['2026-05-04T00:00:00', '2026-05-04T23:59:00', '2026-05-05T00:00:00', '2026-05-06T08:00:00'];
  expect(labels.map(dateToShowFormat)).toEqual(['Hoy', 'Hoy', 'Mañana', 'Mié 06/05']);
  // In Chile the clocks go forward on this date. The shorter day must not shift its neighbours:
  // 00:30 on the next day is still tomorrow, and yesterday, which has no name, appears with
  // weekday and date.
  const summerTimeBegins = at('2026-09-06T12:00:00');
  expect(['2026-09-05T13:00:00', '2026-09-07T00:30:00'].map(summerTimeBegins.dateToShowFormat)).toEqual([
    'Sáb 05/09',
    'Mañana',
  ]);
  // Portuguese numbers its weekdays from Sunday, so Wednesday is the fourth.
  expect(at('2026-05-04T22:30:00', 'pt').dateToShowFormat('2026-05-06T08:00:00')).toBe('4ªF 06/05');
});

/** Reads a list of ranges. "24:00" ends one that continues on the next day. */
const ranges = (text: string): OpeningRange[] =>
  text
    .split(', ')
    .filter(Boolean)
    .map(range => {
      const [opening, closing] = range.split('-');
      return {
        openingTime: `2000-01-01T${opening}:00.000Z`,
        closingTime: closing === '24:00' ? '2000-01-01T23:59:59.999Z' : `2000-01-01T${closing}:00.000Z`,
      };
    });

const week = (everyDay: string, others: Partial<Record<Weekday, string>> = {}) => {
  // An empty text survives `??` and means a closed day; only a day that isn't listed gets the
  // usual hours.
  const on = (day: Weekday) => ranges(others[day] ?? everyDay);
  return {
    monday: on('monday'),
    tuesday: on('tuesday'),
    wednesday: on('wednesday'),
    thursday: on('thursday'),
    friday: on('friday'),
    saturday: on('saturday'),
    sunday: on('sunday'),
  };
};

// With '00:00-02:00, 12:00-24:00' on each day, the evening takes over the end of the next
// morning's range, which that morning then omits: '12:00 - 02:00'. A range that lasts the whole
// day is never joined, so the Sunday after it keeps its '00:00 - 02:00'. A closed day gets no
// entry and ends the series before it.
test.each([
  ['the same hours all week', week('12:00-23:00'), ['Lun-Dom 12:00 - 23:00']],
  ['round the clock', week('00:00-24:00'), ['Lun-Dom 00:00 - 23:59']],
  ['late every night', week('00:00-02:00, 12:00-24:00'), ['Lun-Dom 12:00 - 02:00']],
  [
    'late at the weekend, over the end of the week',
    week('12:00-23:00', {
      monday: '00:00-02:00, 12:00-23:00',
      saturday: '12:00-24:00',
      sunday: '00:00-02:00, 12:00-24:00',
    }),
    ['Lun-Vie 12:00 - 23:00', 'Sáb-Dom 12:00 - 02:00'],
  ],
  [
    'a whole day between late nights',
    week('12:00-23:00', {
      friday: '12:00-24:00',
      saturday: '00:00-24:00',
      sunday: '00:00-02:00, 12:00-23:00',
    }),
    [
      'Lun-Jue 12:00 - 23:00',
      'Vie 12:00 - 23:59',
      'Sáb 00:00 - 23:59',
      'Dom 00:00 - 02:00  |  12:00 - 23:00',
    ],
  ],
  [
    'a closed day',
    week('12:00-15:00, 19:00-23:00', { wednesday: '' }),
    ['Lun-Mar 12:00 - 15:00  |  19:00 - 23:00', 'Jue-Dom 12:00 - 15:00  |  19:00 - 23:00'],
  ],
  ['no hours', undefined, []],
])('the list of opening hours: %s', (_, hours, rows) => {
  const entries = at('2026-05-04T12:00:00').normalizeSchedules(hours);
  // An entry for a single day has no `endDay`; the filter prevents a trailing hyphen.
  expect(
    entries.map(({ startDay, endDay, range }) => `${[startDay, endDay].filter(Boolean).join('-')} ${range}`),
  ).toEqual(rows);
});

test.each(COUNTRIES)('in %s, an order for later tells its day and its half-hour', country => {
  const { laterOrderText } = at('2026-12-23T20:00:00', country);
  // The flag selects between the texts for pickup and delivery, and both must contain the date and
  // both times.
  for (const isFetched of [false, true]) {
    expect(laterOrderText('2026-12-24T13:00:00', isFetched)).toMatch(/24\/12.*13:00.*13:30/);
  }
});
