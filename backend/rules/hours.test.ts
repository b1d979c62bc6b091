/*
 * Checks opening ranges that cross midnight and stores that are closed for the day.
 */
import { isOpen, openRanges, wallClock } from './hours';

const lateNight = { hours: { kz_delivery: [['19:00', '02:00']] as const }, closed_today: false };
const friday = new Date('2024-05-03T12:00:00');

// The last two rows fall on Saturday and test the second half of Friday's split range. The opening
// minute counts as open, the closing minute doesn't.
test.each([
  ['2024-05-03T18:59:59', false],
  ['2024-05-03T19:00:00', true],
  ['2024-05-04T01:59:59', true],
  ['2024-05-04T02:00:00', false],
])('a range over midnight at %s', (time, open) => {
  const ranges = openRanges(lateNight, friday);
  expect(isOpen(ranges, 'kz_delivery', wallClock(new Date(time)))).toBe(open);
  expect(isOpen(ranges, 'in_store', wallClock(new Date(time)))).toBe(false);
});

// Only Friday's range is left out, because closed_today affects just the weekday of the given
// time.
test('a store that is closed today opens tomorrow', () => {
  const ranges = openRanges({ hours: { in_store: [['12:00', '24:00']] }, closed_today: true }, friday);
  expect(isOpen(ranges, 'in_store', { day: 'friday', minute: 13 * 60 })).toBe(false);
  expect(isOpen(ranges, 'in_store', { day: 'saturday', minute: 13 * 60 })).toBe(true);
});
