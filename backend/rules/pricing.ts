/**
 * What a cart costs. Pure: all that the price depends on comes in as `terms`.
 *
 *   const priced = priceCart(cart, terms);   // the answer of POST /shopping_carts/prices
 *   priced.total                             // to pay, without tip
 *
 * Endpoints get both sides from `quote(world, cart, userId)` in ../api/carts/quote, which gathers the store's
 * menu, the code and the customer. A cart that can't be sold as it is throws a refusal.
 */
import type { Coupon, GiftCard, Menu } from '../data/types';
import type { Cart } from '../schemas/carts';
import type { PricedCart } from '../schemas/pricedCarts';
import type { MenuableType, Size } from '../schemas/sets';

/** What one more portion costs on a whole pizza of each size. */
export type ExtraPrices = Record<Size, { normal: number; premium: number }>;

export interface Benefit {
  category: string;
  /** Per cent. */
  discount: number;
  products: readonly { id: number }[];
  pizza_size?: Size;
}

export interface Shopper {
  /** 0 guest or visitor, 1 bronze, 2 silver, 3 gold. */
  level: number;
  points: number;
  /** Of the customer's level, only those that hold today. */
  benefits: readonly Benefit[];
}

export interface PricingTerms {
  menu: Menu;
  currency: string;
  decimals: 0 | 2;
  extras: ExtraPrices;
  delivery: number;
  freeDeliveryFrom: number;
  tax?: { description: string; value: number };
  /** What gift cards cost, by their balance. */
  giftCards: readonly { selling_price: number; showing_price: number }[];
  /** What points can buy. */
  redeemables: readonly { menuable_type: MenuableType; menuable_id: number; points: number }[];
  shopper: Shopper;
  coupon?: Coupon;
  giftCard?: GiftCard;
}

export declare function priceCart(cart: Cart, terms: PricingTerms): PricedCart;
