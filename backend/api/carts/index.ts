/*
 * Answers the calls that the app makes about a cart: its prices, suggestions that would make it
 * cheaper or fuller, and products to add before the checkout. The calls that depend on prices
 * collect their terms first and hand them to the pricing rules. The cross-selling calls need just
 * the store's menu, so they don't look at codes. The price call is stricter than the suggestions:
 * it refuses a code beside a gift card line, where they leave it out.
 */
import { z } from 'zod';
import { isGiftCardLine } from '../../../wire/cartLines';
import { type Cart, cartRequest } from '../../../wire/carts';
import { sizes } from '../../../wire/sets';
import type { SuggestedProduct } from '../../../wire/suggestions';
import { open } from '../../core/access';
import { type Area, changeable } from '../../core/area';
import { endpoint } from '../../core/endpoint';
import { productIdOf } from '../../data/choices';
import { countryFacts } from '../../data/countries';
import { redeemablesOf } from '../../data/redeemables';
import { crossSelling } from '../../data/structure/rules';
import type { Menu, Product } from '../../data/types';
import { productPictures } from '../../rules/pictures';
import { completionsOf, optimize, promotionsFor, ruleFor } from '../../rules/suggestions';
import type { PricingTerms, Redeemable } from '../../rules/terms';
import { menuAt } from '../catalogue';
import { quote, termsFor } from './quote';

/** Lists the products that are offered before the checkout and aren't in the cart yet. */
function crossSellingFor({ items }: Cart, menu: Menu): Product[] {
  // The cart names variants while cross-selling names products, so a variant is traced to its
  // product: 6102 counts as 61. An id that isn't a variant is taken as a product's own. Lines
  // without a `menuable_id` are skipped.
  const inCart = new Set(
    items.flatMap(line => {
      if (!('menuable_id' in line)) return [];
      return menu.variantsById.get(line.menuable_id)?.product_id ?? line.menuable_id;
    }),
  );
  // The order of the configured choices is kept. A choice that this store's menu lacks is dropped,
  // and so is a hidden product.
  return crossSelling
    .flatMap(
      choice => menu.productsById.get(productIdOf('pizza' in choice ? choice.pizza : choice.item)) ?? [],
    )
    .filter(({ id, product_hide }) => !inCart.has(id) && !product_hide);
}

function suggestion(
  product: Product,
  currency: string,
  redeemables: readonly Redeemable[],
): SuggestedProduct {
  // Points may be set for a variant instead of the product, so both kinds of id are compared.
  // Without a match the suggestion shows 0 points.
  const ids = [product.id, ...(product.variants ?? []).map(({ id }) => id)];
  const description = product.description ?? '';
  return {
    id: product.id,
    menuable_id: product.id,
    menuable_type: 'Complement',
    price: product.price,
    price_currency: currency,
    points: redeemables.find(({ menuable_id }) => ids.includes(menuable_id))?.points ?? 0,
    product_name: product.name,
    name: product.name,
    product_description: description,
    description,
    pictures: productPictures(product),
    category: product.category,
    side_category: product.side_category,
  };
}

/**
 * These calls are open to visitors, so `user` may be undefined in the answers.
 */
const shared = { method: 'POST', access: open, body: cartRequest } as const;

/**
 * What the control page may change of a coupon. The discount can't be negative, and an expiry
 * needs a time with its offset from UTC or a Z.
 */
const changeableCoupon = z.object({
  code: z.string(),
  kind: z.enum(['percentage', 'amount']),
  discount: z.number().nonnegative(),
  minimum_bill: z.number().optional(),
  payment_method: z.string().optional(),
  free_delivery: z.boolean().optional(),
  override_minimum_price: z.boolean().optional(),
  pizza_size: z.enum(sizes).optional(),
  expires_at: z.iso.datetime({ offset: true }).optional(),
});

/** Removes the code from a cart with gift cards. The app may still send it, although it no longer applies. */
const withoutFormerCode = ({ coupon, gift_card, ...cart }: Cart): Cart =>
  cart.items.some(isGiftCardLine) ? cart : { ...cart, coupon, gift_card };

/** Declares a call whose answer depends on the cart's prices. */
const pricingCall = (path: string, answer: (cart: Cart, terms: PricingTerms) => unknown) =>
  endpoint({
    ...shared,
    path,
    // What remains after taking out the body and the user, including the world and the clock, is
    // the scene that the terms are built from.
    answer({ body, user, ...scene }) {
      // The code must go before the terms are collected, because looking it up there could refuse
      // the whole call.
      const cart = withoutFormerCode(body.shopping_cart);
      return answer(cart, termsFor(scene, cart, user));
    },
  });

export const cartsArea: Area = {
  endpoints: [
    endpoint({
      ...shared,
      path: '/shopping_carts/prices',
      // The cart goes in as it was sent, so that a code that doesn't fit is reported to the
      // customer.
      answer({ body, user, ...scene }) {
        const priced = quote(scene, body.shopping_cart, user);
        // Remembers the latest total of each signed-in user. A refused cart throws before this and
        // leaves the former total.
        if (user) scene.world.orders.lastTotals[user.id] = priced.total;
        return priced;
      },
    }),
    pricingCall('/shopping_carts/cart_prices_optimizer', optimize),
    pricingCall('/shopping_carts/offer_completions', completionsOf),
    pricingCall('/shopping_carts/cart_rule', ruleFor),
    pricingCall('/shopping_carts/suggestive_promos', promotionsFor),
    endpoint({
      ...shared,
      path: '/shopping_carts/promoted_products',
      // The app gets the ids alone here. The call below chooses the same products but describes
      // them in full.
      answer({ world, body: { shopping_cart } }) {
        const menu = menuAt(world, shopping_cart.store_id, shopping_cart.dispatch_method);
        return crossSellingFor(shopping_cart, menu).map(({ id }) => ({ id }));
      },
    }),
    endpoint({
      ...shared,
      path: '/shopping_carts/suggestive_sells',
      answer({ world, body: { shopping_cart } }) {
        const menu = menuAt(world, shopping_cart.store_id, shopping_cart.dispatch_method);
        const { currency } = countryFacts[world.country];
        // The points and the currency depend on the country and not on the store, so they are
        // fetched once for the whole list.
        const redeemables = redeemablesOf(world.country);
        return crossSellingFor(shopping_cart, menu).map(product =>
          suggestion(product, currency, redeemables),
        );
      },
    }),
  ],
  changeables: [
    changeable('coupons', changeableCoupon, ({ world }, wanted) =>
      world.codes.coupons.find(({ id }) => id === wanted),
    ),
  ],
};
