import { reduceDuplicatesByKey, reduceVariantsByKey, sortArrayAscendingly } from './lists';

test('a list is sorted by a field; items without it stay where they are', () => {
  const byPrice = (prices: (number | undefined)[]) =>
    sortArrayAscendingly(
      prices.map(price => ({ price })),
      'price',
    ).map(({ price }) => price);
  expect(byPrice([10, 9, 100])).toEqual([9, 10, 100]);
  expect(byPrice([undefined, 2, 1])).toEqual([undefined, 1, 2]);
});

test('of items with one value the first stays', () => {
  const list = [
    { id: 1, size: 'family' },
    { id: 2, size: 'medium' },
    { id: 3, size: 'family' },
  ];
  expect(reduceDuplicatesByKey(list, 'size').map(({ id }) => id)).toEqual([1, 2]);
});

test('products in several versions become one, which the chosen version stands for', () => {
  const wings = { id: 4, productId: 20, productRequiresSauce: true };
  const items = [
    { id: 1, productId: 10 },
    { id: 2, productId: 10, isSelected: true },
    { id: 3, productId: undefined },
    wings,
  ];
  const sauces = [
    { id: 7, productId: 30 },
    { id: 8, productId: 31 },
  ];
  expect(reduceVariantsByKey(items, 'productId', sauces)).toEqual([
    { ...items[1], variants: items.slice(0, 2) },
    items[2],
    { ...wings, variants: sauces },
  ]);
  expect(reduceVariantsByKey([wings], 'productId')).toEqual([wings]);
});
