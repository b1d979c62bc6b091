import { deviceRecord } from '@platform/storage';
import { isNumber, listOf, withFields } from '@utils/shapes';
import type * as prices from '@wire/pricedCarts';
import type * as wire from '@wire/suggestions';
import { api, headers, lookUp } from '../http/clients';
import type { CartLine, Prices, SelectedPromo } from '../models/cart';
import { buildShoppingCartObject, type CartToPrice } from './request';

export interface StoredCart {
  prices: Prices;
  coupon?: string | null;
  selectedPromo?: SelectedPromo | null;
  tip?: number;
  tipValue?: number | null;
  wantsBill?: boolean;
  billCompany?: number | 'unknown' | null;
}

export const isPrices = withFields<Prices>({
  total: isNumber,
  items: listOf(withFields<CartLine>({ quantity: isNumber })),
});

/** The cart that the device keeps for the app's next start. */
const storedCart = deviceRecord('@Cart:cart', withFields<StoredCart>({ prices: isPrices }));

interface PersonalCart extends CartToPrice {
  /** The id of the customer or guest, for whom the backend may have prices of their own. */
  externalId?: string;
}

interface Call {
  /** The name of the request's field for a code. Some calls take gift cards' codes as `coupon`, too. */
  codeKey?: 'coupon';
  answer?: 'optional';
}

const ask =
  <Answer>(path: string, { codeKey, answer }: Call = {}) =>
  ({ externalId, ...cart }: PersonalCart) =>
    api.post<Answer>(`/shopping_carts/${path}`, buildShoppingCartObject(cart, codeKey), {
      headers: externalId ? { [headers.X_USERID]: externalId } : {},
      ...lookUp,
      answer,
    });

/** The backend's calls about a cart. Each sends the whole cart. */
export const cartService = {
  getCartPrices: ask<prices.PricedCart>('prices'),
  // These two calls take a gift card's code in the field for coupons.
  getCartPricesOptimization: ask<wire.OptimizedCart>('cart_prices_optimizer', { codeKey: 'coupon' }),
  offerCompletion: ask<wire.OfferCompletion[] | undefined>('offer_completions', {
    codeKey: 'coupon',
    answer: 'optional',
  }),
  checkCartRules: ask<wire.RuleOffer | undefined>('cart_rule', { answer: 'optional' }),
  getSuggestions: ask<wire.SuggestedProduct[]>('suggestive_sells'),
  getPromotedProducts: ask<{ id: number }[]>('promoted_products'),
  getSuggestivePromo: ask<wire.SuggestedPromotion[]>('suggestive_promos'),

  setCart: storedCart.set,
  getCart: storedCart.get,
  removeCart: storedCart.remove,
};
