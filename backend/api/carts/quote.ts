import type { Cart } from '../../../wire/carts';
import type { PricedCart } from '../../../wire/pricedCarts';
import { refuseField } from '../../core/refusal';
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

const isGiftCardCode = (code: string) => code.trim().toUpperCase().startsWith('GF');

/** Both kinds of code, whichever field they came in. */
function codesOf({ world }: Scene, { coupon, gift_card }: Cart, user: User | undefined) {
  const code = coupon ?? gift_card;
  if (!code) return {};
  return isGiftCardCode(code)
    ? { giftCard: giftCardBy(world, code) }
    : { coupon: couponBy(world, code, user) };
}

/** All that the price of this cart depends on at this moment, for this customer. */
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

/** Prices a cart as it stands. Orders call it too, so that no sent amount counts. */
export function quote(scene: Scene, cart: Cart, user: User | undefined): PricedCart {
  if (cart.coupon && isGiftCardCode(cart.coupon)) refuseField('coupon: a code with "GF" is a gift_card');
  if (cart.gift_card && !isGiftCardCode(cart.gift_card)) refuseField('gift_card: begins with "GF"');
  return priceCart(cart, termsFor(scene, cart, user));
}
