import { filterByProp, groupBySortedCategories, isEmptyObject, mergeObjects } from './records';

test('fields are picked in the record’s order', () => {
  expect(Object.keys(filterByProp({ c: 1, b: 2, a: 3 }, ['a', 'c']))).toEqual(['c', 'a']);
});

test('records merge at every depth, and none of them changes', () => {
  const first = { text: 'first', empty: '', size: { width: 1 } };
  const second = { text: 'second', empty: 'second', size: { width: 2, height: 2 } };
  expect(mergeObjects<Record<string, unknown>>([first, [null, [second]], undefined])).toEqual({
    text: 'first',
    empty: 'second',
    size: { width: 1, height: 2 },
  });
  expect(first.size).toEqual({ width: 1 });
  expect(mergeObjects([])).toEqual({});
});

test('groups come in the order of their categories, without empty ones', () => {
  const byCategory = (groups: Record<string, string[]>, name: string) => {
    const category = name.charAt(0);
    return { ...groups, [category]: [...(groups[category] ?? []), name] };
  };
  const groups = groupBySortedCategories(['pizza', 'drink', 'dessert', 'other'], byCategory, ['d', 's', 'p']);
  expect(Object.entries(groups)).toEqual([
    ['d', ['drink', 'dessert']],
    ['p', ['pizza']],
  ]);
  expect(groupBySortedCategories(undefined, byCategory, ['d'])).toEqual({});
});

test.each([
  [undefined, true],
  [null, true],
  ['text', true],
  [{}, true],
  [[], true],
  [{ time: undefined }, false],
])('%j is empty: %s', (value, isEmpty) => {
  expect(isEmptyObject(value)).toBe(isEmpty);
});
