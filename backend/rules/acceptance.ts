/** What an order must fulfil besides having a price: `requireAcceptable` refuses what no store can take on. */

import { isOfferLine } from '../../wire/cartLines';
import type { Cart } from '../../wire/carts';
import type { NewOrder } from '../../wire/orders';
import type { PricedCart } from '../../wire/pricedCarts';
import { refuse, refuseField } from '../core/refusal';
import type { StoreRecord } from '../data/stores';
import { isOpen, openRanges, wallClock } from './hours';
import type { Way } from './orderSteps';
import { storeAt } from './stores';
import type { PricingTerms } from './terms';

const HOUR_MS = 60 * 60 * 1000;

interface Wanted {
  cart: Cart;
  priced: PricedCart;
  terms: PricingTerms;
  store: StoreRecord;
  way: Way;
  toPublicSpace: boolean;
  paymentMethod: NewOrder['order']['payment_method'];
  /** The start of the requested time slot in the store's local time; absent if the order isn't scheduled. */
  requested: Date | undefined;
  now: Date;
}

/** Refuses incomplete offers. They have a price while the customer puts them together, but can't be ordered. */
function requireWholeOffers({ cart, terms }: Wanted) {
  for (const line of cart.items.filter(isOfferLine)) {
    const offer = terms.menu.offersById.get(line.offer_id);
    const missing = offer?.steps.find(
      step => !step.optional && !line.group_products.some(chosen => chosen.offer_group_id === step.id),
    );
    if (missing) refuseField(`group_products: ${offer?.name} lacks a choice for group ${missing.id}`);
  }
}

function requireMinimum({ priced, terms, way, toPublicSpace }: Wanted) {
  if (way !== 'home' || toPublicSpace || terms.coupon?.override_minimum_price) return;
  const { min_price_for_delivery, min_price_with_points } = terms.settings;
  const withPoints = priced.points_spent > 0;
  const value = withPoints ? Math.max(min_price_for_delivery, min_price_with_points) : min_price_for_delivery;
  if (priced.subtotal >= value) return;
  if (withPoints) refuse(422, 1045, 'MIN_ALLOWED_ORDER_AMOUNT_WITH_POINTS', { metadata: { value } });
  refuse(422, 1026, 'DELIVERY_MINIMUM_NOT_REACHED', { metadata: { value } });
}

function requirePaymentMethod({ priced, terms, way, paymentMethod }: Wanted) {
  if (paymentMethod === 'online') return;
  if (way === 'email') refuseField('order.payment_method: gift cards are paid online');
  const bound = terms.coupon?.payment_method;
  // An order that costs nothing isn't paid, so its payment method doesn't matter.
  if (!bound || priced.total === 0) return;
  refuse(422, 1150, 'COUPON_PAYMENT_METHOD_NOT_AVAILABLE', { metadata: { couponPaymentMethod: bound } });
}

function requireSlot({ cart, terms, store, now }: Wanted, requested: Date) {
  const { dispatch_method: method } = cart;
  const takesLater = store.order_method === 'both' || store.order_method === method;
  if (!store.future_orders_enabled || !takesLater) refuse(422, 1074, 'FUTURE_ORDERS_NOT_ENABLED');
  const delay = requested.getTime() - now.getTime();
  if (delay > terms.settings.max_hours_order_delay * HOUR_MS) refuse(422, 1061, 'MAX_ORDER_DELAY_EXCEEDED');
  if (delay <= 0 || !isOpen(openRanges(store, now), method, wallClock(requested))) {
    refuse(422, 1062, 'MIN_ORDER_DELAY_NOT_REACHED', { message: 'Nothing can be had at that time' });
  }
}

function requireOpen(wanted: Wanted) {
  const { cart, store, way, requested, now } = wanted;
  if (way === 'email') return;
  if (requested) requireSlot(wanted, requested);
  else if (!storeAt(store, now, cart.dispatch_method).open) refuse(422, 1024, 'STORE_CLOSED');
}

export function requireAcceptable(wanted: Wanted) {
  if (wanted.cart.items.length === 0) refuseField('order: nothing was ordered');
  requireWholeOffers(wanted);
  requirePaymentMethod(wanted);
  requireOpen(wanted);
  requireMinimum(wanted);
}
