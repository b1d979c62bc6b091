import { getPriceDifference } from './priceDifference';

const take = (menuableId: number, delta = 0) => ({
  menuableId,
  menuableType: 'PizzaVariant' as const,
  offerGroupId: 1,
  delta,
});

const prices: Record<number, number> = { 1: 10, 2: 5 };

test.each([
  ['its discount', { matchedItems: [take(1)], discount: 20 }, 2],
  [
    'its own price, surcharges included',
    { matchedItems: [take(1, 1), take(1, 0.5), take(2)], discount: 0, price: { cents: 1500 } },
    8.5,
  ],
  ['nothing', { matchedItems: [take(1)], discount: 0 }, 0],
])('a promotion saves by %s', (_, promotion, saving) => {
  const taken = promotion.matchedItems.map(({ menuableId }) => ({ price: prices[menuableId] }));
  expect(getPriceDifference(promotion, taken)).toBe(saving);
});
