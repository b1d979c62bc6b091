import { isPizza } from '@constants/products';
import { createSelector } from '@reduxjs/toolkit';
import { isSameProduct } from '@services/cart/sameLine';
import {
  type CartLine,
  isOfferLine,
  isProductLine,
  type OfferLine,
  type OfferProposal,
} from '@services/models/cart';
import type { MenuEntry, Promotion } from '@services/models/menu';
import { getOfferIds } from '@services/offer/promotionVariants';
import type { RootState } from '../rootState';

/** The code of the coupon or gift card that lowers the cart's price. */
export const appliedCodeSelector = ({ cart: { prices } }: RootState) =>
  prices.giftCard?.code ??
  prices.appliedPromos?.find(({ appliedCoupon }) => appliedCoupon)?.appliedCoupon?.code;

const sumOf = (lines: readonly { quantity: number }[]) =>
  lines.reduce((sum, { quantity }) => sum + quantity, 0);

const unitsOf = (items: readonly CartLine[], { menuableId, menuableType }: MenuEntry) =>
  sumOf(
    items.filter(
      line =>
        isProductLine(line) &&
        (line.productMenuableId ?? line.menuableId) === menuableId &&
        isPizza(line.menuableType) === isPizza(menuableType),
    ),
  );

/**
 * The quantity of a menu's product in the cart, over all of its variants. Units bought with points don't count, because
 * they are chosen on another screen.
 */
export const cartItemQuantitySelector = ({ cart }: RootState, entry: MenuEntry) =>
  unitsOf(
    cart.prices.items.filter(({ withLoyalty }) => !withLoyalty),
    entry,
  );

/** The limit of alcoholic drinks in an order, and whether the cart has reached it. */
export const alcoholSelector = createSelector(
  ({ cart }: RootState) => cart.prices.items,
  ({ menu }: RootState) => menu.menuList,
  ({ settings }: RootState) => settings.settings.maxAlcoholItems ?? 0,
  (items, menu, most) => {
    const drinks = menu.filter(({ menuable }) => menuable.isAlcohol);
    return { most, isReached: drinks.reduce((sum, drink) => sum + unitsOf(items, drink), 0) >= most };
  },
);

/** Whether a line belongs to an offer, or to another offer in the same group. */
export const isLineOf =
  (offer: Promotion) =>
  (line: CartLine): line is OfferLine =>
    isOfferLine(line) && getOfferIds(offer).includes(line.offerId);

export const cartOfferQuantitySelector = ({ cart }: RootState, offer: Promotion) =>
  sumOf(cart.prices.items.filter(isLineOf(offer)));

/**
 * Whether a line is the proposed promotion with exactly its products. Another line of the same offer may hold others.
 */
const isPromotionLine = ({ offerId, groupProducts }: OfferLine, { id, matchedItems }: OfferProposal) =>
  offerId === id &&
  groupProducts.length === matchedItems.length &&
  matchedItems.every((item, index) => isSameProduct(item, groupProducts[index]));

/** The cart's line for the promotion that the customer has accepted; null once it was removed. */
export const selectedPromoLine = createSelector(
  ({ cart }: RootState) => cart.selectedPromo,
  ({ cart }: RootState) => cart.prices.items,
  (promo, items) => (promo && items.filter(isOfferLine).find(line => isPromotionLine(line, promo))) ?? null,
);
