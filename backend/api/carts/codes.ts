/*
 * Finds the coupon or gift card that a typed code stands for, or throws the refusal that fits.
 * Both lookups first let a code name its own refusal, then search the stored codes, then check the
 * expiry. A code that is no coupon may still be a customer's invitation, which is turned into a
 * percentage coupon on the spot. The callers therefore get a usable code or nothing at all.
 */
import { refuse } from '../../core/refusal';
import type { Scene } from '../../core/scene';
import type { World } from '../../core/world';
import { descriptions, sampleMetadata } from '../../data/refusals';
import type { Coupon, Expiring, GiftCard } from '../../data/types';
import { isUnpaid } from '../../rules/orderSteps';
import type { User } from '../../state/people';

/**
 * Throws the refusal that a code names, such as `ERR1049` or `GFERR1140`. This lets people see each error in the app.
 */
function refuseOnDemand(world: World, code: string) {
  // `GFERR1140` gives 1140. An ordinary code gives NaN, which has no description, so the function
  // returns and the normal lookup goes on. Small letters don't match here.
  const number = Number(code.match(/^(?:GF)?ERR(\d+)$/)?.[1]);
  const description = descriptions[number];
  if (description) refuse(422, number, description, { metadata: sampleMetadata(number, world.country) });
}

/** Compares codes without regard to capitals. */
const sameCode = (wanted: string) => {
  // The wanted code is prepared once, and the returned function can be passed straight to `find`.
  const upper = wanted.trim().toUpperCase();
  return ({ code }: { code: string }) => code.toUpperCase() === upper;
};

/** Whether the customer has ordered before. Failed orders don't count. */
const hasOrdered = ({ orders }: World, user: User) =>
  orders.list.some(
    order =>
      order.user_id === user.id &&
      !isUnpaid(order) &&
      order.status !== 'failed' &&
      order.status !== 'canceled',
  );

/**
 * Returns undefined for a code that isn't an invitation, so that the caller can refuse it as
 * unknown. A visitor can't be checked for earlier orders and gets the discount in the price.
 */
function invitation(world: World, code: string, user: User | undefined): Coupon | undefined {
  const isWanted = sameCode(code);
  const host = world.people.users.find(({ invitation_code }) => isWanted({ code: invitation_code }));
  if (!host) return undefined;
  // This comes before the check for orders, so hosts who have ordered still learn that the code is
  // their own.
  if (host.id === user?.id) refuse(422, 1073, 'SELF_INVITATION_CODE');
  if (user && hasOrdered(world, user)) refuse(422, 1068, 'NOT_FIRST_PURCHASE');
  return {
    id: host.id,
    code: host.invitation_code,
    kind: 'percentage',
    discount: world.settings.percentage_discount_per_invitation,
    invitation: true,
  };
}

/**
 * A code without a date never expires, and that includes invitations. At the very moment of
 * `expires_at` it has already expired.
 */
const hasExpired = ({ expires_at }: Expiring, { clock }: Scene) =>
  expires_at !== undefined && Date.parse(expires_at) <= clock.now().getTime();

/**
 * Stored coupons win over an invitation with the same code.
 */
export function couponBy(scene: Scene, code: string, user: User | undefined): Coupon {
  const { world } = scene;
  refuseOnDemand(world, code);
  const coupon =
    world.codes.coupons.find(sameCode(code)) ??
    invitation(world, code, user) ??
    refuse(422, 1040, 'INVALID_COUPON_CODE');
  if (!hasExpired(coupon, scene)) return coupon;
  return refuse(422, 1049, 'COUPON_EXPIRED', { metadata: { expiryDate: coupon.expires_at } });
}

export function giftCardBy(scene: Scene, code: string): GiftCard {
  const { world } = scene;
  refuseOnDemand(world, code);
  const card = world.codes.giftCards.find(sameCode(code)) ?? refuse(422, 1139, 'GIFT_CARD_CODE_INVALID');
  if (hasExpired(card, scene)) refuse(422, 1140, 'GIFT_CARD_EXPIRATED');
  // A card that has been used up still exists but is refused, with a different number than an
  // unknown one.
  return card.amount > 0 ? card : refuse(422, 1141, 'GIFT_CARD_ZERO_AMOUNT');
}
