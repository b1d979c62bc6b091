import type { Store } from '@services/models/store';
import { setClock } from '@utils/clock';
import { isClosed } from './dispatchRules';

afterEach(() => setClock());

const atNoon = [{ openingTime: '2000-01-01T12:00:00.000Z', closingTime: '2000-01-01T16:00:00.000Z' }];

test.each([
  ['has opened since', '2026-05-05T11:50:00', '12:00', false],
  ['has opened since it was read yesterday', '2026-05-04T15:00:00', '12:05', false],
  ['is closed within its hours', '2026-05-05T12:05:00', '12:10', true],
  ['has opened since, and closed', '2026-05-05T11:50:00', '16:10', true],
])('a store that said it was closed %s', (_, readAt, time, expected) => {
  const store = {
    open: false,
    businessHours: { tuesday: atNoon },
    readAt: new Date(readAt).getTime(),
  } as unknown as Store;
  setClock(() => new Date(`2026-05-05T${time}:00`));
  expect(isClosed(store, 'kz_delivery')).toBe(expected);
});
