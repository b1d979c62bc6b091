/*
 * Builds the card of the control page that shows coupons, an invitation code and gift cards as QR
 * codes with a short description. `codesSection` gathers them from the world into pairs of code
 * and effect, and `effectOf` words the coupons.
 */
import { html } from 'hono/html';
import type { World } from '../core/world';
import type { Coupon } from '../data/types';
import { moneyText } from '../rules/moneyText';
import { qrCode } from './qrCode';

/**
 * Collects one phrase for each condition that is set and joins them: a percentage coupon with
 * discount 20 and free delivery becomes "20% off, delivery too". A `minimum_bill` of 0 is dropped
 * like a missing one.
 */
function effectOf(coupon: Coupon, { country }: World) {
  const money = (amount: number) => moneyText(country, amount);
  const { kind, discount, minimum_bill, payment_method, pizza_size, free_delivery, expires_at } = coupon;
  return [
    kind === 'amount' ? `${money(discount)} off` : `${discount}% off`,
    pizza_size && `${pizza_size} pizzas`,
    free_delivery && 'delivery too',
    minimum_bill && `from ${money(minimum_bill)}`,
    payment_method && `with ${payment_method}`,
    expires_at && `until ${new Date(expires_at).toDateString()}`,
  ]
    .filter(Boolean)
    .join(', ');
}

/** Lists the codes that can be typed or scanned, and their effects. */
export function codesSection(world: World) {
  const { codes, people, settings, country } = world;
  // Only the first user's invitation code is shown, as one is enough to try the discount.
  const [host] = people.users;
  const known: (readonly [code: string, effect: string])[] = [
    ...codes.coupons.map(coupon => [coupon.code, effectOf(coupon, world)] as const),
    [host?.invitation_code ?? '', `${settings.percentage_discount_per_invitation}% off a first order`],
    ...codes.giftCards.map(({ code, amount }) => [code, `holds ${moneyText(country, amount)}`] as const),
  ];
  return html`
<section class="card">
  <h2>Coupons and gift cards</h2>
  <div class="codes" id="codes" data-live>
    ${known.map(
      ([code, effect]) => html`<figure>${qrCode(code)}
        <figcaption><b>${code}</b><br><span class="soft">${effect}</span></figcaption></figure>`,
    )}
  </div>
</section>`;
}
