import type { OrderStatus } from '../../../wire/orders';
import type { Scene } from '../../core/scene';
import { newId } from '../../core/world';
import { messagesOf } from '../../data/messages';
import { dueSteps } from '../../rules/orderSteps';
import type { Order } from '../../state/orders';
import { creditPoints } from './points';

function messageFor(order: Order, { world }: Scene) {
  const { steps, pickedUp, giftCardSent } = messagesOf(world.country);
  if (order.status !== 'fulfilled' || order.way === 'home') return steps[order.status];
  return order.way === 'email' ? giftCardSent : pickedUp;
}

/** Changes an order's status, and does everything that belongs to the new one. */
export function enter(scene: Scene, order: Order, status: OrderStatus) {
  order.status = status;
  if (status === 'failed') order.payment_status = 'failed';
  if (status === 'fulfilled') {
    order.payment_status = 'completed';
    creditPoints(scene, order.user_id, order.points_gained, order.points_gained);
  }
  const message = messageFor(order, scene);
  if (!message) return;
  scene.notify(
    { id: order.user_id },
    { id: String(newId(scene.world)), type: 'tracking', status, message, total_notifications: '1', data: {} },
  );
}

/** Updates an order to the current time. */
export function advance(scene: Scene, order: Order) {
  for (const status of dueSteps(order, scene.clock.now())) enter(scene, order, status);
}
