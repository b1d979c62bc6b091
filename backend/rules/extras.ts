import type { Half, IngredientChange } from '../../wire/cartLines';
import type { Size } from '../../wire/sets';
import type { Ingredient } from '../data/types';
import type { PricingTerms } from './terms';

interface Dressed {
  ingredients?: readonly IngredientChange[];
  halves?: { left: Half; right: Half };
}

interface Portion {
  ingredient: Ingredient;
  /** The portion's part of the full price. A portion on one half costs half. */
  share: 1 | 0.5;
}

const isCharged = ({ price_modifier, base }: Ingredient) => price_modifier && !base;

/** Lists the added portions that have a price, in the order of the request. */
function chargedPortions({ ingredients = [], halves }: Dressed, { menu }: PricingTerms): Portion[] {
  const portionsOf = (changes: readonly IngredientChange[], share: Portion['share']) =>
    changes.flatMap(({ id, action, quantity = 1 }) => {
      const ingredient = menu.ingredientsById.get(id);
      if (action === 'remove' || !ingredient || !isCharged(ingredient)) return [];
      return Array.from({ length: quantity }, () => ({ ingredient, share }));
    });
  return [
    ...portionsOf(ingredients, 1),
    ...portionsOf(halves?.left.ingredients ?? [], 0.5),
    ...portionsOf(halves?.right.ingredients ?? [], 0.5),
  ];
}

/**
 * Adds up the portions' prices. The free ones are the first ordinary ingredients; premium ingredients are never free.
 */
function sum(portions: readonly Portion[], size: Size, free: number, { settings }: PricingTerms) {
  const premium = portions.filter(({ ingredient }) => ingredient.category === 'premium');
  const ordinary = portions.filter(({ ingredient }) => ingredient.category !== 'premium').slice(free);
  const shares = (some: readonly Portion[]) => some.reduce((total, { share }) => total + share, 0);
  return (
    shares(ordinary) * settings[`ingredient_${size}_price`] +
    shares(premium) * settings[`ingredient_${size}_premium_price`]
  );
}

export const priceOfExtras = (pizza: Dressed, size: Size, free: number, terms: PricingTerms) =>
  sum(chargedPortions(pizza, terms), size, free, terms);

/** Lists each extra of a pizza once, because in an offer neither its quantity nor its side changes the price. */
export function extrasInOffer(pizza: Dressed, terms: PricingTerms): Ingredient[] {
  return [...new Set(chargedPortions(pizza, terms).map(({ ingredient }) => ingredient))];
}

export const priceOfExtrasInOffer = (pizza: Dressed, size: Size, free: number, terms: PricingTerms) =>
  sum(
    extrasInOffer(pizza, terms).map(ingredient => ({ ingredient, share: 1 })),
    size,
    free,
    terms,
  );
