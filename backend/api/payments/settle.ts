import type { ExternalError, PaymentStatus } from '../../../wire/orders';
import { found } from '../../core/refusal';
import type { Scene } from '../../core/scene';
import { newId } from '../../core/world';
import { describeCard } from '../../rules/cards';
import { isUnpaid } from '../../rules/orderSteps';
import type { Order, Payment } from '../../state/orders';
import { addCard } from '../account/cards';
import { acceptOrder, isCovered } from '../orders/acceptOrder';
import { advance } from '../orders/progress';

export const orderOf = ({ world }: Scene, payment: Payment) =>
  found(
    world.orders.list.find(({ id }) => id === payment.order_id),
    'order',
  );

/**
 * Stores the result in the order. An order that was paid in another way, or that has expired, can no longer be paid.
 */
function conclude(scene: Scene, order: Order, wanted: PaymentStatus, error: ExternalError | null) {
  advance(scene, order);
  if (!isUnpaid(order)) return 'failed';
  const status = wanted === 'completed' && !isCovered(scene.world, order) ? 'failed' : wanted;
  order.payment_status = status;
  order.external_error = error;
  if (status === 'completed') acceptOrder(scene, order);
  else if (status !== 'cancelled') {
    order.status = 'payment_failed';
    order.counts_from = scene.clock.now().toISOString();
  }
  return status;
}

/** Ends a payment, and returns its result. Only the first result counts. */
export function settle(
  scene: Scene,
  payment: Payment,
  wanted: PaymentStatus,
  error: ExternalError | null = null,
): PaymentStatus {
  payment.result ??= conclude(scene, orderOf(scene, payment), wanted, error);
  return payment.result;
}

/** Saves the card of a payment if the customer has asked for that. */
export function keepCard(scene: Scene, payment: Payment, cardNumber: string) {
  const { world } = scene;
  if (!payment.saves_card || payment.result !== 'completed') return;
  payment.saves_card = false;
  const owner = { id: orderOf(scene, payment).user_id };
  addCard(world, owner, { id: newId(world), ...describeCard(cardNumber) });
}
