import type { Schedule } from '@services/models/delivery';
import type { BusinessHours, Store } from '@services/models/store';
import { setClock } from '@utils/clock';
import { loadSharedTexts } from '../../../test/texts';
import { getDeliveryDays, getScheduledDelivery } from './schedule';

beforeAll(loadSharedTexts);

afterAll(() => setClock());

const storeOpenFrom = (opening: string) => {
  const hours: BusinessHours[] = [
    { openingTime: `2000-01-01T${opening}:00.000Z`, closingTime: '2000-01-01T22:00:00.000Z' },
  ];
  return { businessHours: { friday: hours, saturday: hours } } as unknown as Store;
};

const daysOf = (opening: string) => getDeliveryDays(storeOpenFrom(opening), 24);

test.each([
  [
    'still counts the next morning, which is today then',
    '12:00',
    '2026-05-09T09:00:00',
    'Hoy, 12:00 - 12:30',
  ],
  ['counts for no store that opens later', '18:00', '2026-05-08T23:00:00', null],
  ['counts no more when it has come', '12:00', '2026-05-09T12:00:00', null],
])('a time chosen on the evening before %s', (_, opening, time, expected) => {
  setClock(() => new Date('2026-05-08T23:00:00'));
  const [, tomorrow] = daysOf('12:00');
  const chosen = { scheduledDeliveryDay: tomorrow, scheduledDeliveryTime: tomorrow?.slots[0] } as Schedule;
  setClock(() => new Date(time));
  const found = getScheduledDelivery(daysOf(opening), chosen);
  expect(found && `${found.scheduledDeliveryDay.name}, ${found.scheduledDeliveryTime.format}`).toBe(expected);
});
