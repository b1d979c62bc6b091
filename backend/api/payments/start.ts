import { randomBytes } from 'node:crypto';
import { found, notFound, refuse } from '../../core/refusal';
import type { Scene } from '../../core/scene';
import type { World } from '../../core/world';
import { countryFacts } from '../../data/countries';
import { type GatewayKey, gateways } from '../../data/gateways';
import { isUnpaid } from '../../rules/orderSteps';
import type { Order, Payment } from '../../state/orders';
import type { User } from '../../state/people';

function requireGateway({ country }: World, gateway: GatewayKey) {
  const { onlineMethod, paymentMethods } = countryFacts[country];
  if (onlineMethod === gateway || paymentMethods.some(method => method === gateway)) return;
  notFound(`${gateways[gateway].name} isn't taken in ${country}`);
}

/** Throws a refusal if the order can't be paid any more. That may have changed between the request and its job. */
function requirePayable(order: Order, gateway: GatewayKey) {
  if (order.payment_status === 'completed') refuse(422, 1030, 'ORDER_HAS_ALREADY_BEEN_PAID');
  const { bound_to } = order;
  const message = !isUnpaid(order)
    ? `The order is ${order.status}`
    : bound_to && bound_to !== gateway
      ? `The coupon of this order is for payments with ${bound_to}`
      : undefined;
  if (message) refuse(422, 1032, 'INVALID_ORDER_STATUS_FOR_ONLINE_PAYMENT', { message });
}

/** Returns the customer's order if it can still be paid with this gateway. */
export function orderToPay(world: World, user: User, id: number, gateway: GatewayKey): Order {
  requireGateway(world, gateway);
  const order = found(
    world.orders.list.find(one => one.id === id && one.user_id === user.id),
    'order',
  );
  requirePayable(order, gateway);
  return order;
}

/** Starts a payment at a gateway. The order waits for it again, and an earlier result is cleared. */
export function startPayment(
  { world, clock }: Scene,
  order: Order,
  gateway: GatewayKey,
  details: Pick<Payment, 'returns' | 'saves_card'> = {},
): Payment {
  requirePayable(order, gateway);
  const now = clock.now().toISOString();
  if (world.orders.payments.some(({ order_id }) => order_id === order.id)) order.last_retry = now;
  Object.assign(order, {
    status: 'pending_online_payment',
    counts_from: now,
    payment_status: 'created',
    payment_method: gateways[gateway].method,
    external_error: null,
  } satisfies Partial<Order>);
  // The id contains the country, so that the gateway's page finds the right records.
  const id = `${world.country}-${randomBytes(12).toString('hex')}`;
  const payment: Payment = { id, gateway, order_id: order.id, ...details };
  world.orders.payments.push(payment);
  return payment;
}
