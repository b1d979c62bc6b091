import { inCountry } from '../../test/country';
import type { OpeningHours } from './openingHours';

const { setClock, getDaysRange, dateToTime } = inCountry('cl', () => ({
  ...(require('./clock') as typeof import('./clock')),
  ...(require('./deliverySlots') as typeof import('./deliverySlots')),
  ...(require('./dates') as typeof import('./dates')),
}));

const range = (opening: string, closing: string) => ({
  openingTime: `2000-01-01T${opening}:00.000Z`,
  closingTime: closing === '24:00' ? '2000-01-01T23:59:59.999Z' : `2000-01-01T${closing}:00.000Z`,
});

const daily = (...ranges: OpeningHours['monday'] & object): OpeningHours => ({
  monday: ranges,
  tuesday: ranges,
  wednesday: ranges,
  thursday: ranges,
  friday: ranges,
  saturday: ranges,
  sunday: ranges,
});

/** Returns the first start, the last end and the number of slots for each day. */
const offered = (time: string, hoursAhead: number, hours: OpeningHours, waiting?: number) => {
  setClock(() => new Date(time));
  return getDaysRange(hoursAhead, hours, waiting)?.map(({ deliveryRanges: slots }) => {
    const [first, last] = [slots[0], slots.at(-1)];
    return first && last && `${dateToTime(first.startTime)}-${dateToTime(last.endTime)} ${slots.length}`;
  });
};

test.each([
  ['two days', '2026-05-04T15:10:00', 48, 40, ['16:00-00:00 16', '12:00-00:00 24', '12:00-15:00 6']],
  [
    'an evening, when it is tomorrow in UTC',
    '2026-05-04T21:10:00',
    24,
    0,
    ['21:30-00:00 5', '12:00-21:00 18'],
  ],
  [
    'a start at the end of the waiting time',
    '2026-05-04T15:00:00',
    24,
    30,
    ['16:00-00:00 16', '12:00-15:00 6'],
  ],
  ['a few hours', '2026-05-04T15:10:00', 4, 0, ['15:30-19:00 7']],
  ['no hours', '2026-05-04T15:10:00', 0, 0, [undefined]],
  ['a wait past midnight', '2026-05-04T23:30:00', 24, 60, [undefined, '12:00-23:30 23']],
  ['less than nothing', '2026-05-04T15:10:00', -24, 0, undefined],
])('slots of a store open from noon to midnight: %s', (_, time, hoursAhead, waiting, days) => {
  expect(offered(time, hoursAhead, daily(range('12:00', '24:00')), waiting)).toEqual(days);
});

test.each([
  ['a quarter past and to the hour are snapped down', range('11:15', '22:45'), '11:00-22:30 23'],
  ['other minutes stay', range('11:10', '12:10'), '11:10-12:10 2'],
  ['a short range gives one slot', range('12:00', '12:20'), '12:00-12:30 1'],
  ['a range that closes before it opens gives none', range('20:00', '02:00'), undefined],
])('%s', (_, hours, slots) => {
  expect(offered('2026-05-04T00:00:00', 48, daily(hours))?.[1]).toEqual(slots);
});

test('each day is the device’s own date, under its weekday', () => {
  setClock(() => new Date('2026-05-09T22:00:00'));
  const days = getDaysRange(24, { sunday: [range('12:00', '13:00')] });
  expect(days?.map(({ date, deliveryRanges }) => [date, deliveryRanges.length])).toEqual([
    [new Date('2026-05-09T22:00:00'), 0],
    [new Date('2026-05-10T22:00:00'), 2],
  ]);
});
