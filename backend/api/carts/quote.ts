import { isGiftCardLine } from '../../../wire/cartLines';
import type { Cart } from '../../../wire/carts';
import type { PricedCart } from '../../../wire/pricedCarts';
import { refuse } from '../../core/refusal';
import type { Scene } from '../../core/scene';
import { countryFacts } from '../../data/countries';
import { locals } from '../../data/locals';
import { redeemablesOf } from '../../data/redeemables';
import { priceCart } from '../../rules/pricing';
import type { PricingTerms } from '../../rules/terms';
import type { User } from '../../state/people';
import { menuAt } from '../catalogue';
import { couponBy, giftCardBy } from './codes';
import { shopperOf } from './shopper';

/** Whether a code belongs to a gift card. The app only recognises them in capitals, and sends others as coupons. */
const isGiftCardCode = (code: string) => code.trim().toUpperCase().startsWith('GF');

function codesOf(scene: Scene, { coupon, gift_card }: Cart, user: User | undefined) {
  if (gift_card !== undefined) return { giftCard: giftCardBy(scene, gift_card) };
  if (coupon === undefined) return {};
  return isGiftCardCode(coupon)
    ? { giftCard: giftCardBy(scene, coupon) }
    : { coupon: couponBy(scene, coupon, user) };
}

/**
 * The app never sends such a cart, so it is malformed. Yet the error is a coupon's: only then the app leaves the
 * code out and goes on.
 */
function requireFittingCode({ coupon, gift_card, items }: Cart) {
  const isMalformed = (message: string) => ({ message: `shopping_cart.${message}` });
  const buysGiftCard = items.some(isGiftCardLine);
  if (gift_card !== undefined && buysGiftCard) {
    refuse(400, 1143, 'GIFT_CARD_WITH_GIFT_CARD', isMalformed('gift_card: one is bought'));
  }
  if (coupon !== undefined && (buysGiftCard || gift_card !== undefined)) {
    refuse(400, 1085, 'COUPON_WITH_GIFT_CARD', isMalformed('coupon: beside a gift card'));
  }
}

/** Collects everything that the cart's price depends on for this customer at this moment. */
export function termsFor(scene: Scene, cart: Cart, user: User | undefined): PricingTerms {
  const { world } = scene;
  return {
    menu: menuAt(world, cart.store_id, cart.dispatch_method),
    facts: countryFacts[world.country],
    settings: world.settings,
    words: locals[world.country].menu.changes,
    redeemables: redeemablesOf(world.country),
    shopper: shopperOf(scene, user),
    ...(cart.items.length > 0 && codesOf(scene, cart, user)),
  };
}

/** Prices a cart. Orders are priced here as well, so that amounts sent by the app are never trusted. */
export function quote(scene: Scene, cart: Cart, user: User | undefined): PricedCart {
  requireFittingCode(cart);
  return priceCart(cart, termsFor(scene, cart, user));
}
