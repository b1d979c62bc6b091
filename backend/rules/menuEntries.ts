/*
 * Builds the menu entries that are sent for products, with their prices, discounts, pictures and
 * variants. menuEntry describes the product itself and leaves the variants to variantsOf, which
 * lists either the sauces of a side or the product's own variants. The place carries the menu and
 * the country's facts through these calls, because the sauces come from the menu and the currency
 * from the facts.
 */
import type { MenuEntry, MenuVariant } from '../../wire/catalogue';
import type { Size } from '../../wire/sets';
import type { CountryFacts } from '../data/countries';
import type { Menu, Product, Variant } from '../data/types';
import { productPictures } from './pictures';

interface Place {
  menu: Menu;
  facts: CountryFacts;
}

/**
 * The record needs a number for each size, so a new size doesn't compile until it is added here.
 */
const portions: Record<Size, number> = {
  personal: 2,
  individual: 3,
  regular: 4,
  medium: 6,
  family: 8,
  extra_large: 10,
};

/**
 * Returns the reduction in whole percent: a price of 8 instead of 10 gives (1 - 0.8) * 100 = 20,
 * and equal prices give 0.
 */
const discountOf = ({ price, initial_price }: { price: number; initial_price: number }) =>
  Math.round((1 - price / initial_price) * 100);

/**
 * An entry has two ids: the outer one is the entry's own, while menuable_id and the inner id are
 * the variant's. Only a variant with a size gets the crust, the external id and the nutritional
 * facts; the others get just names and ids.
 */
function variantEntry(variant: Variant, product: Product, currency: string): MenuVariant {
  const { id, entry_id, menuable_type, name, price, initial_price, size, crust, hidden } = variant;
  const menuable = { id, name, product_name: product.name, product_id: product.id };
  return {
    id: entry_id,
    menuable_id: id,
    menuable_type,
    price,
    initial_price,
    menu_discount: discountOf(variant),
    price_currency: currency,
    menuable: size
      ? {
          ...menuable,
          size,
          crust,
          external_id: 90_000 + id,
          hidden,
          nutritional_info: { id, calories: 250, grams: 110, portions: portions[size] },
        }
      : menuable,
  };
}

/** Lists a side once for each sauce that it comes with. The price is always the side's. */
const sauceEntries = (side: Product, { menu, facts: { currency } }: Place): MenuVariant[] =>
  menu.products
    .filter(({ category }) => category === side.side_category)
    .map(({ id, name, category }, index) => ({
      id: 5000 + side.id + index,
      menuable_id: id,
      menuable_type: 'Complement',
      price: side.price,
      price_currency: currency,
      menuable: { id, name, category },
    }));

/** Returns undefined for an empty list, which is then left out of the answer. */
export const undefinedIfEmpty = <List extends readonly unknown[]>(list: List) =>
  list.length > 0 ? list : undefined;

function variantsOf(product: Product, place: Place) {
  // In other countries, the app itself combines the side with the menu's sauces.
  if (product.side_category && place.facts.sidesHaveOptions) return sauceEntries(product, place);
  // A product without a list of variants gives undefined here, not an empty list.
  return product.variants?.map(variant => variantEntry(variant, product, place.facts.currency));
}

/**
 * On a menu from menuOf, a product with variants already has the lowest price and the lowest
 * initial price among those sold, so the entry shows a "from" price and the discount compares
 * these two minimums.
 */
export function menuEntry(product: Product, place: Place): MenuEntry {
  // Spreading false adds nothing, so products other than pizzas don't have the two pizza fields at
  // all.
  const isPizza = product.menuable_type === 'Pizza';
  return {
    id: product.entry_id,
    menuable_id: product.id,
    menuable_type: product.menuable_type,
    price: product.price,
    initial_price: product.initial_price,
    menu_discount: discountOf(product),
    price_currency: place.facts.currency,
    menuable: {
      id: product.id,
      name: product.name,
      description: product.description,
      category: product.category,
      side_category: product.side_category,
      dropdown_text: product.dropdown_text,
      product_hide: product.product_hide,
      is_alcohol: product.is_alcohol,
      food_type: undefinedIfEmpty(product.food_type),
      loyalty_multiplier: product.loyalty_multiplier,
      ...(isPizza && {
        free_extras: product.free_extras,
        unavailable_for_halves: product.unavailable_for_halves,
      }),
      pictures: productPictures(product),
    },
    variants: variantsOf(product, place),
  };
}
