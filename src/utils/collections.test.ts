import {
  findItemsByKey,
  isLastItem,
  isOdd,
  mergeObjects,
  reduceDuplicatesByKey,
  reduceVariantsByKey,
  sortArrayAscendingly,
} from './collections';

test('a merge keeps the first value that isn’t empty, at every depth, and changes nothing it is given', () => {
  const texts = { title: 'Hola', note: '', deep: { a: 'x' } };
  const more = { title: 'Chao', note: 'Nota', deep: { a: 'y', b: 'z' }, absent: undefined };
  expect(mergeObjects([texts, null, [[more], undefined]])).toEqual({
    title: 'Hola',
    note: 'Nota',
    deep: { a: 'x', b: 'z' },
  });
  expect(texts.deep).toEqual({ a: 'x' });
  expect(mergeObjects([])).toEqual({});
});

test('sorting by a field works in place', () => {
  const list = [{ n: 10 }, { n: 9 }, { n: 100 }];
  expect(sortArrayAscendingly(list, 'n')).toBe(list);
  expect(list.map(({ n }) => n)).toEqual([9, 10, 100]);
  expect(sortArrayAscendingly(['b', 'a', 'c'])).toEqual(['a', 'b', 'c']);
});

test('of items that share a field the first stays', () => {
  const list = [
    { id: 1, name: 'a' },
    { id: 2, name: 'b' },
    { id: 1, name: 'c' },
  ];
  expect(reduceDuplicatesByKey(list, 'id').map(({ name }) => name)).toEqual(['a', 'b']);
  expect(findItemsByKey('id', 1, list).map(({ name }) => name)).toEqual(['a', 'c']);
});

test('products with variants become one entry, the selected variant in front', () => {
  type Product = {
    id: number;
    productId?: number;
    name: string;
    isSelected?: boolean;
    productRequiresSauce?: boolean;
  };
  const small: Product = { id: 1, productId: 7, name: 'small' };
  const large: Product = { id: 2, productId: 7, name: 'large', isSelected: true };
  const wings: Product = { id: 3, productId: 8, name: 'wings', productRequiresSauce: true };
  const water: Product = { id: 4, name: 'water' };
  const sauces: Product[] = [
    { id: 5, name: 'barbecue' },
    { id: 6, name: 'ranch' },
  ];
  expect(reduceVariantsByKey([small, wings, large, water], 'productId', sauces)).toEqual([
    { ...large, variants: [small, large] },
    { ...wings, variants: sauces },
    water,
  ]);
});

test('the last item of a list, and odd numbers', () => {
  expect([
    isLastItem([1, 2], 1),
    isLastItem([1, 2], 0),
    isLastItem([], -1),
    isLastItem(undefined, 0),
  ]).toEqual([true, false, true, false]);
  expect([3, -3, 2.5, 2].map(isOdd)).toEqual([true, false, false, false]);
});
