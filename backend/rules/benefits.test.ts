/*
 * Checks which benefits each level gets on ordinary days, a birthday and an anniversary, whatever
 * their order.
 */
import { benefitsToday } from './benefits';

const member = { birthdate: '1990-05-15', subscription_at: '2022-06-04T12:00:00' };
/**
 * A time without a zone is read as local time, so the date under test is the same on every
 * machine.
 */
const benefits = (level: number, date: string) =>
  benefitsToday(level, member, new Date(`${date}T12:00:00`)).map(
    ({ category, discount }) => `${category} ${discount}`,
  );

const always = ['pizza 20', 'extra 100', 'pizza 10'];

// The day of joining itself, 2022-06-04, is no anniversary.
test.each([
  [1, '2024-05-06', []],
  [2, '2024-05-06', [...always, 'delivery 100']],
  [2, '2024-05-07', always],
  [3, '2024-05-14', always],
  [3, '2024-05-15', [...always, 'delivery 100', 'pizza 50']],
  [3, '2022-06-04', always],
  [3, '2024-06-04', [...always, 'pizza 30']],
])('level %i on %s: %j', (level, date, expected) => {
  expect(benefits(level, date).sort()).toEqual([...expected].sort());
});
