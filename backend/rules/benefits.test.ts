import { benefitsToday } from './benefits';

const member = { birthdate: '1990-05-15' };
const categories = (level: number, date: string) =>
  benefitsToday(level, member, new Date(`${date}T12:00:00`)).map(({ category }) => category);

test.each([
  [1, '2024-05-06', []],
  [2, '2024-05-06', ['pizza', 'extra', 'delivery']],
  [2, '2024-05-07', ['pizza', 'extra']],
  [3, '2024-05-14', ['pizza', 'extra']],
  [3, '2024-05-15', ['pizza', 'extra', 'delivery', 'pizza']],
])('level %i on %s: %j', (level, date, expected) => {
  expect(categories(level, date)).toEqual(expected);
});
