import { randomBytes } from 'node:crypto';
import type { OrderGiftCardItem } from '../../../wire/orders';
import type { Scene } from '../../core/scene';
import { newId, type World } from '../../core/world';
import { countryFacts } from '../../data/countries';
import { messagesOf } from '../../data/messages';
import { roundMoney } from '../../rules/money';
import { localTime } from '../../rules/requestedTime';
import type { Order } from '../../state/orders';
import { creditPoints } from './points';
import { advance } from './progress';

const cardOf = ({ codes }: World, order: Order) =>
  codes.giftCards.find(({ code }) => code === order.gift_card?.code);

const ownerOf = ({ people }: World, order: Order) => people.users.find(({ id }) => id === order.user_id);

/**
 * Whether the customer still has the points and the gift card's balance that the order uses. They may have been spent
 * while it waited for its payment.
 */
export const isCovered = (world: World, order: Order) =>
  (ownerOf(world, order)?.total_points ?? 0) >= order.points_spent &&
  (cardOf(world, order)?.amount ?? 0) >= (order.gift_card?.amount ?? 0);

/** Takes the points and the gift card's balance that an order uses, or returns them. */
function moveBalances(world: World, order: Order, direction: 1 | -1) {
  const owner = ownerOf(world, order);
  if (owner) owner.total_points += direction * order.points_spent;
  const card = cardOf(world, order);
  if (card && order.gift_card) {
    const { decimals } = countryFacts[world.country];
    card.amount = roundMoney(card.amount + direction * order.gift_card.amount, decimals);
  }
}

export const giveBack = (world: World, order: Order) => moveBalances(world, order, 1);

function countCoupon(scene: Scene, { coupon, user_id, invited_by }: Order) {
  const { world } = scene;
  if (!coupon) return;
  world.people.usedCoupons.unshift({
    user_id,
    id: newId(world),
    code: coupon.code,
    discount: Number(coupon.discount),
    value: coupon.value,
    category: coupon.category && 'pizza',
    kind: coupon.kind,
  });
  const host = world.people.users.find(({ id }) => id === invited_by);
  if (!host) return;
  host.used_code += 1;
  creditPoints(scene, host.id, Number(world.remoteConfig.points_per_share));
}

function mailGiftCard(
  { world, clock }: Scene,
  { receiver, amount, message }: OrderGiftCardItem,
  from: string,
) {
  const code = `GF${randomBytes(5).toString('hex').toUpperCase()}`;
  const expiry = clock.now();
  expiry.setMonth(expiry.getMonth() + world.settings.gift_cards_expiration_months);
  world.codes.giftCards.push({ code, amount, expires_at: expiry.toISOString() });
  const texts = messagesOf(world.country).giftCard;
  world.mail.push({
    time: clock.now().toISOString(),
    to: receiver.email,
    subject: texts.subject,
    text: [message, `${texts.from}: ${from}.`, `${texts.code}:`].filter(Boolean).join(' '),
    code,
  });
}

/** Returns when the store starts to prepare the order: in time for a scheduled one, but not before the order exists. */
function beginning({ world, clock }: Scene, order: Order) {
  const now = clock.now();
  if (!order.requested_time) return now;
  const store = world.places.stores.find(({ id }) => id === order.store_id);
  const minutes = order.way === 'home' ? store?.delivery_wait_time : store?.pick_up_wait_time;
  const inTime = localTime(order.requested_time).getTime() - (minutes ?? 0) * 60_000;
  return new Date(Math.max(inTime, now.getTime()));
}

/** Accepts an order: what it uses is deducted, and the store prepares it in time. */
export function acceptOrder(scene: Scene, order: Order) {
  moveBalances(scene.world, order, -1);
  countCoupon(scene, order);
  for (const [index, item] of order.gift_card_items.entries()) {
    mailGiftCard(scene, item, order.gift_card_senders[index] ?? order.user_name);
  }
  order.status = 'creation_scheduled';
  order.counts_from = beginning(scene, order).toISOString();
  advance(scene, order);
}
