import { z } from 'zod';
import { externalErrors, type OrderStatus, orderStatuses, paymentStatuses } from '../../../wire/orders';
import type { Changeable } from '../../core/area';
import { check } from '../../core/check';
import type { Scene } from '../../core/scene';
import { isOver, isUnpaid, secondsUntil } from '../../rules/orderSteps';
import type { Order } from '../../state/orders';
import { acceptOrder, giveBack } from './acceptOrder';
import { enter } from './progress';

const orderChange = z.strictObject({
  status: z.enum(orderStatuses).optional(),
  payment_status: z.enum(paymentStatuses).optional(),
  external_error: z.enum(externalErrors).nullable().optional(),
});

/** Changes an order's status as its store would. The following steps then happen by themselves. */
function moveTo(scene: Scene, order: Order, status: OrderStatus) {
  const seconds = secondsUntil(order.way, status);
  if (isUnpaid(order) && seconds !== undefined) acceptOrder(scene, order);
  if (order.status === status) return;
  if (status === 'canceled' && !isUnpaid(order) && !isOver(order)) {
    giveBack(scene.world, order);
    if (order.payment_status === 'completed') order.payment_status = 'reversed';
  }
  order.counts_from = new Date(scene.clock.now().getTime() - (seconds ?? 0) * 1000).toISOString();
  enter(scene, order, status);
}

export const changeableOrders: Changeable = {
  kind: 'orders',
  change(scene, id, changes) {
    const order = scene.world.orders.list.find(one => one.id === id);
    if (!order) return undefined;
    const { status, ...fields } = check(orderChange, changes);
    if (status) moveTo(scene, order, status);
    return Object.assign(order, fields);
  },
};
