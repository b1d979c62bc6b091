import type { CatalogueIngredient } from '../models/menu';
import type { OfferProduct } from './steps';
import { surchargeOf } from './surcharge';

const ingredient = (id: number, more: Partial<CatalogueIngredient> = {}) =>
  ({ id, name: `Ingrediente ${id}`, category: 'meat', priceModifier: true, ...more }) as CatalogueIngredient;

const larder = {
  catalogue: [
    ingredient(1, { category: 'base_sauce', base: true }),
    ingredient(2),
    ingredient(3),
    ingredient(4),
    ingredient(5, { category: 'premium' }),
  ],
  settings: { ingredientExtraLargePrice: 100, ingredientExtraLargePremiumPrice: 300 },
};

const pizza = (category: string) =>
  ({ delta: 2000, menuable: { category, size: 'extra_large' } }) as unknown as OfferProduct;

const adding = (...ids: number[]) => ids.map(id => ({ id, name: '', action: 'add' as const, quantity: 2 }));

test.each([
  ['nothing more', 'specialty', [], 2000],
  ['each extra once, and premium ones at their price', 'specialty', adding(1, 2, 5), 2400],
  ['nothing for what is left out', 'specialty', [{ id: 2, name: '', action: 'remove' as const }], 2000],
  ['only what goes beyond the free ones of one’s own pizza', 'byop', adding(5, 2, 3, 4), 2400],
])('a pizza adds its surcharge and %s', (_, category, ingredients, surcharge) => {
  expect(surchargeOf({ freeExtras: 2 }, pizza(category), { ingredients }, larder)).toBe(surcharge);
});
