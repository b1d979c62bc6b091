import type { ExternalError, PaymentStatus } from '../../../wire/orders';
import { found } from '../../core/refusal';
import type { Scene } from '../../core/scene';
import { newId } from '../../core/world';
import { describeCard } from '../../rules/cards';
import { isUnpaid } from '../../rules/orderSteps';
import type { Order, Payment } from '../../state/orders';
import { addCard } from '../account/cards';
import { advance } from '../orders/progress';
import { isCovered, takeOn } from '../orders/takeOn';

export const orderOf = ({ world }: Scene, payment: Payment) =>
  found(
    world.orders.list.find(({ id }) => id === payment.order_id),
    'order',
  );

/** An order that has been paid on another page, or waited for too long, takes no money any more. */
function conclude(scene: Scene, order: Order, wanted: PaymentStatus, error: ExternalError | null) {
  advance(scene, order);
  if (!isUnpaid(order)) return 'failed';
  const status = wanted === 'completed' && !isCovered(scene.world, order) ? 'failed' : wanted;
  order.payment_status = status;
  order.external_error = error;
  if (status === 'completed') takeOn(scene, order);
  else if (status !== 'cancelled') {
    order.status = 'payment_failed';
    order.counts_from = scene.clock.now().toISOString();
  }
  return status;
}

/** Ends a payment, and tells how. Whatever comes after the first end changes nothing. */
export function settle(
  scene: Scene,
  payment: Payment,
  wanted: PaymentStatus,
  error: ExternalError | null = null,
): PaymentStatus {
  payment.result ??= conclude(scene, orderOf(scene, payment), wanted, error);
  return payment.result;
}

/** Keeps the card of a payment that was made with the wish to do so. */
export function keepCard(scene: Scene, payment: Payment, cardNumber: string) {
  const { world } = scene;
  if (!payment.saves_card || payment.result !== 'completed') return;
  payment.saves_card = false;
  const owner = { id: orderOf(scene, payment).user_id };
  addCard(world, owner, { id: newId(world), ...describeCard(cardNumber) });
}
