/*
 * Checks which steps of an order are due and how far the courier is, against a fixed start so that
 * the clock doesn't matter. `order` counts from that start, and `after` gives a moment some
 * seconds later, or earlier if negative.
 */
import type { OrderStatus } from '../../wire/orders';
import { courierProgress, dueSteps, type Way } from './orderSteps';

const start = new Date('2024-05-03T13:00:00Z');
const after = (seconds: number) => new Date(start.getTime() + seconds * 1000);
const order = (status: OrderStatus, way: Way = 'home') => ({ status, way, counts_from: start.toISOString() });

// Neighbouring times, such as 14 and 15 or 599 and 600, show that a step is due from its exact
// second.
test.each<[OrderStatus, Way, number, OrderStatus[]]>([
  ['created', 'home', 14, []],
  ['created', 'home', 15, ['approved']],
  ['approved', 'home', 140, ['cooking', 'prepared', 'in_transit']],
  ['prepared', 'store', 300, ['ready', 'fulfilled']],
  ['prepared', 'car', 254, ['dispatch_car']],
  ['in_transit', 'home', -3600, []],
  ['creation_scheduled', 'home', -1, []],
  ['creation_scheduled', 'home', 20, ['created', 'approved']],
  ['creation_scheduled', 'email', 0, ['fulfilled']],
  ['pending_online_payment', 'home', 599, []],
  ['payment_failed', 'home', 600, ['failed']],
  ['kitchen_delay', 'home', 900, []],
  ['canceled', 'home', 900, []],
])('an order that is %s (%s) after %d s has yet to become %j', (status, way, seconds, steps) => {
  expect(dueSteps(order(status, way), after(seconds))).toEqual(steps);
});

test('the courier is half-way after three minutes and a quarter', () => {
  // The ride lasts from second 135 to 255, so (195 - 135) / 120 = 0.5.
  expect(courierProgress(order('in_transit'), after(195))).toBe(0.5);
  expect(courierProgress(order('prepared'), after(195))).toBeUndefined();
});
