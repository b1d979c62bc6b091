import {
  compareTwoObjects,
  filterByProp,
  getKeyByValue,
  groupBySortedCategories,
  isEmptyObject,
  parseValuestoString,
} from './records';

test('fields are picked in the record’s order', () => {
  expect(Object.keys(filterByProp({ c: 1, b: 2, a: 3 }, ['a', 'c']))).toEqual(['c', 'a']);
});

test('grouped items come in the given order of groups, without empty or unknown groups', () => {
  const menu = [{ kind: 'drink' }, { kind: 'toy' }, { kind: 'pizza' }, { kind: 'drink' }];
  const count = (groups: Record<string, number>, { kind }: { kind: string }) => ({
    ...groups,
    [kind]: (groups[kind] ?? 0) + 1,
  });
  const groups = groupBySortedCategories(menu, count, ['pizza', 'side', 'drink']);
  expect(Object.entries(groups)).toEqual([
    ['pizza', 1],
    ['drink', 2],
  ]);
  expect(groupBySortedCategories(undefined, count, ['pizza'])).toEqual({});
});

test('values are found by strict equality, and compared as JSON', () => {
  expect([getKeyByValue({ a: '1', b: 1 }, 1), getKeyByValue({ a: 1 }, 2)]).toEqual(['b', undefined]);
  expect(compareTwoObjects({ a: 1, b: undefined }, { a: 1 })).toBe(true);
  expect(compareTwoObjects({ a: 1, b: 2 }, { b: 2, a: 1 })).toBe(false);
});

test('every value has a text', () => {
  expect(parseValuestoString({ a: 1.5, b: true, c: null, d: undefined })).toEqual({
    a: '1.5',
    b: 'true',
    c: 'null',
    d: 'undefined',
  });
});

test.each([
  [undefined, true],
  [null, true],
  ['text', true],
  [{}, true],
  [[], true],
  [{ a: undefined }, false],
  [[0], false],
])('that %j is empty: %p', (value, empty) => {
  expect(isEmptyObject(value)).toBe(empty);
});
