import { filterByProp } from './records';

test('fields are picked in the record’s order', () => {
  expect(Object.keys(filterByProp({ c: 1, b: 2, a: 3 }, ['a', 'c']))).toEqual(['c', 'a']);
});
