import { sampleGiftCard } from '../../../test/samples';
import type { Order } from '../models/order';
import { isOrderStatusDone, isReplaced, orderStatusText, shouldShowItemAsActive, stepsOf } from './status';

const order = (more: Partial<Order>): Order => ({
  id: 1,
  status: 'approved',
  paymentMethod: 'cash',
  totalPrice: 1,
  delivery: 0,
  items: [],
  ...more,
});

const cola = { menuableType: 'ComplementVariant', menuableId: 6102, name: 'Cola', quantity: 1, total: 1990 };

test.each<[what: string, order: Partial<Order>, way: string, done: number]>([
  ['a delivery', { dispatchMethod: 'kz_delivery', status: 'kitchen_delay' }, 'Recibido … En camino', 2],
  ['one to a public place', { dispatchMethod: 'kz_delivery', hotspotId: 3 }, 'Recibido … En camino', 1],
  ['one to pick up', { dispatchMethod: 'in_store', status: 'ready' }, 'Recibido … Para retiro', 4],
  ['one to the car', { dispatchMethod: 'in_store', hotspotId: 3 }, 'Recibido … Delivery a tu auto', 1],
  ['one for later', { forLater: true, status: 'prepared' }, 'Programado … Para retiro', 3],
  ['a canceled one', { dispatchMethod: 'kz_delivery', status: 'canceled' }, 'Recibido … En camino', 0],
])('%s goes its way', (_, more, way, done) => {
  const { status } = order(more);
  const steps = stepsOf(order(more));
  expect([steps[0], steps[3]].map(step => step && orderStatusText(step)).join(' … ')).toBe(way);
  expect(steps.filter(step => isOrderStatusDone(step, status))).toHaveLength(done);
});

test.each<[what: string, later: Partial<Order>, isReplaced: boolean]>([
  ['a later one with the same', {}, true],
  ['a later one with more', { items: [cola, cola] }, false],
  ['a later one that couldn’t be paid either', { status: 'payment_failed' }, true],
  ['a later one that waits for its money', { status: 'pending_online_payment' }, false],
  ['an earlier one with the same', { id: 1 }, false],
])('an order that couldn’t be paid, beside %s', (_, later, expected) => {
  const failed = order({ id: 2, status: 'payment_failed', items: [{ ...cola, id: 21 }] });
  const other = order({ id: 3, items: [{ ...cola, id: 31 }], ...later });
  expect(isReplaced(failed, [failed, other])).toBe(expected);
});

test('a gift card that was cancelled isn’t shown as sent', () => {
  const bought = order({ items: [sampleGiftCard()], createdAt: new Date().toISOString() });
  expect(shouldShowItemAsActive(bought)).toBe(true);
  expect(shouldShowItemAsActive({ ...bought, status: 'canceled' })).toBe(false);
});
