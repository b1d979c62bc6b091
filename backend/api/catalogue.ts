/*
 * Answers the app's questions about products, pictures, pizzas, ingredients and offers, and
 * declares which catalogue fields can be changed. The endpoints get their data through menuAt,
 * which finds the store and lets menuOf derive its menu from the shared catalogue; only the pizza
 * endpoint can also work without a store. Rule functions then turn the menu's records into what is
 * sent. The changeables skip the menus: each pairs a schema with a lookup by id in world.catalogue
 * itself, the same data from which menuAt builds its menus.
 */
import { z } from 'zod';
import {
  bannerQuery,
  type MenuIngredient,
  perhapsStore,
  type Recipe,
  storeAndMethod,
  storeOnly,
} from '../../wire/catalogue';
import type { DispatchMethod } from '../../wire/sets';
import { open } from '../core/access';
import { type Area, changeable } from '../core/area';
import { endpoint } from '../core/endpoint';
import { found, notFound } from '../core/refusal';
import type { World } from '../core/world';
import { countryFacts } from '../data/countries';
import { locals } from '../data/locals';
import type { Ingredient, Menu } from '../data/types';
import { bannersOf } from '../rules/banners';
import { menuOf } from '../rules/menu';
import { menuEntry, undefinedIfEmpty } from '../rules/menuEntries';
import { offerDetail, promotion } from '../rules/offerDetails';
import { picturesOf } from '../rules/pictures';

/** Returns a store's current menu. */
export function menuAt(world: World, storeId: number, method?: DispatchMethod): Menu {
  // The menu depends on the store record and not just on its id, so the lookup has to come first.
  // Its result goes through found, which is also told what kind of thing was looked for.
  const store = found(
    world.places.stores.find(({ id }) => id === storeId),
    'store',
  );
  return menuOf(world.catalogue, store, method);
}

/**
 * Takes key and available out of the record, so neither is sent. The key is still needed here,
 * because the icon is looked up by it.
 */
const ingredientRecord = ({ key, available, ...ingredient }: Ingredient): MenuIngredient => ({
  ...ingredient,
  pictures: picturesOf(key, ['icon']),
});

/**
 * Prices may be 0, but loyalty_multiplier has to be greater than 0. A description can be null,
 * though not left out of a full record, and free_extras must be a whole number.
 */
const changeableProduct = z.object({
  available: z.boolean(),
  name: z.string(),
  description: z.string().nullable(),
  price: z.number().nonnegative(),
  initial_price: z.number().nonnegative(),
  product_hide: z.boolean(),
  is_alcohol: z.boolean(),
  loyalty_multiplier: z.number().positive(),
  free_extras: z.int().nonnegative(),
  unavailable_for_halves: z.boolean(),
  unpermitted_modify_cheese: z.boolean(),
  pictured: z.boolean(),
});

/**
 * Picks four fields from the product schema, so a changed price rule there applies to variants
 * too. Variants call their switch hidden, where products have product_hide.
 */
const changeableVariant = changeableProduct
  .pick({ available: true, name: true, price: true, initial_price: true })
  .extend({ hidden: z.boolean() });

const changeableIngredient = z.object({
  available: z.boolean(),
  name: z.string(),
  price_modifier: z.boolean(),
  base: z.boolean(),
  unavailable_for_halves: z.boolean(),
});

/**
 * Both ends of the ranges are allowed: discount can be 0 or 100, and from_level is 0, 1, 2 or 3.
 * Only loyalty_multiplier may be absent.
 */
const changeableOffer = z.object({
  available: z.boolean(),
  expired: z.boolean(),
  name: z.string(),
  description: z.string(),
  grouper: z.string().nullable(),
  price: z.number().nonnegative(),
  discount: z.number().min(0).max(100),
  customizable: z.boolean(),
  free_extras: z.int().nonnegative(),
  from_level: z.int().min(0).max(3),
  loyalty_multiplier: z.number().positive().optional(),
  found_by_cart: z.boolean(),
});

export const catalogueArea: Area = {
  endpoints: [
    endpoint({
      method: 'GET',
      path: '/prices',
      access: open,
      query: storeAndMethod,
      answer({ world, query }) {
        const menu = menuAt(world, query.store_id, query.dispatch_method);
        // Built once, as all products of the answer share the same menu and country facts.
        const place = { menu, facts: countryFacts[world.country] };
        return menu.products.map(product => menuEntry(product, place));
      },
    }),
    endpoint({
      method: 'GET',
      path: '/deal_pictures',
      access: open,
      query: bannerQuery,
      answer: ({ world, query }) =>
        bannersOf(menuAt(world, query.store_id, query.dispatch_method), world.country),
    }),
    endpoint({
      method: 'GET',
      path: '/pizzas/:id',
      access: open,
      query: perhapsStore,
      answer({ world, params, query }): Recipe {
        // Without a store the whole catalogue is searched. The comparison with undefined matters:
        // a store_id of 0 still counts as a store and goes to menuAt.
        const { products, ingredients } =
          query.store_id === undefined ? world.catalogue : menuAt(world, query.store_id);
        const pizza = products.find(({ id }) => id === params.id);
        // An unknown id and a product that isn't a pizza get the same refusal. The check also
        // narrows the type, so that recipe can be read below.
        if (pizza?.menuable_type !== 'Pizza') return notFound('Unknown pizza');
        // The ingredients come in the order of the menu or catalogue, not of the recipe: a recipe
        // of [3, 1] gives 1 and then 3. An id that the list doesn't contain is left out silently.
        return {
          unpermitted_modify_cheese: pizza.unpermitted_modify_cheese,
          ingredients: undefinedIfEmpty(
            ingredients.filter(({ id }) => pizza.recipe.includes(id)).map(ingredientRecord),
          ),
        };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/ingredients',
      access: open,
      query: storeOnly,
      answer: ({ world, query }) => menuAt(world, query.store_id).ingredients.map(ingredientRecord),
    }),
    endpoint({
      method: 'GET',
      path: '/offers/promotions',
      access: open,
      query: storeAndMethod,
      answer({ world, query }) {
        // Levels and currency depend on the country alone and are the same for each offer, so they
        // are read once before the mapping.
        const { levels } = locals[world.country].menu;
        const { currency } = countryFacts[world.country];
        const { offers } = menuAt(world, query.store_id, query.dispatch_method);
        return offers.map(offer => promotion(offer, currency, levels));
      },
    }),
    endpoint({
      method: 'GET',
      path: '/offers/:id',
      access: open,
      query: storeAndMethod,
      answer({ world, params, query }) {
        const menu = menuAt(world, query.store_id, query.dispatch_method);
        // The offer is looked up in this store's menu and not in the catalogue. The menu is handed
        // on too, because the detail is built from both.
        return offerDetail(found(menu.offersById.get(params.id), 'offer'), menu);
      },
    }),
  ],
  changeables: [
    changeable('products', changeableProduct, ({ world }, wanted) =>
      world.catalogue.products.find(({ id }) => id === wanted),
    ),
    changeable('variants', changeableVariant, ({ world }, wanted) =>
      world.catalogue.products.flatMap(({ variants = [] }) => variants).find(({ id }) => id === wanted),
    ),
    changeable('ingredients', changeableIngredient, ({ world }, wanted) =>
      world.catalogue.ingredients.find(({ id }) => id === wanted),
    ),
    changeable('offers', changeableOffer, ({ world }, wanted) =>
      world.catalogue.offers.find(({ id }) => id === wanted),
    ),
  ],
};
