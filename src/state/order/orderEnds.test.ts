import type { OrderRecord } from '@wire/orders';
import { atTheCheckout, type Checkout, pass } from '../../../test/checkout';

afterEach(() => jest.useRealTimers());

type End = Pick<OrderRecord, 'status' | 'payment_status'> & { atTheDoor?: boolean; hours?: number };

/** Lets the order end in this way, so many hours after it was sent. */
const endOrder = (checkout: Checkout, { atTheDoor, hours = 0, ...end }: End) => {
  const [order] = checkout.ownOrders();
  Object.assign(order ?? {}, end, atTheDoor && { payment_method: 'cash' });
  jest.setSystemTime(Date.now() + hours * 3_600_000);
  checkout.setClockWrong(0);
};

/** What the customer is told of the order. */
const toldOf = (checkout: Checkout) => {
  const told = checkout.told();
  if (told === 'orderCreated') return 'success';
  if (/^Hubo un error al generar el pago/.test(String(told))) return 'not paid';
  if (told) return String(told);
  return checkout.use(({ getState }) => getState().order.canceledOrder) ? 'cancelled' : 'nothing';
};

/** The moments at which the app can hear of an order's end. */
const moments = {
  'when the app is opened again': async (end: End) => {
    const checkout = await atTheCheckout('webpay');
    await checkout.confirm();
    endOrder(checkout, end);
    await checkout.restart();
    return toldOf(checkout);
  },
  'at the next “Confirmar”': async (end: End) => {
    const checkout = await atTheCheckout('webpay');
    await checkout.confirm();
    await checkout.restart();
    // The app no longer watches the order by itself.
    await pass(105);
    endOrder(checkout, end);
    checkout.choose('webpay');
    await checkout.confirm();
    if (checkout.orders() > 1) return 'new order';
    return checkout.route() === 'OnlinePayment' ? 'same order' : toldOf(checkout);
  },
  'while the bank’s page is open': async (end: End) => {
    const checkout = await atTheCheckout('webpay');
    await checkout.confirm();
    endOrder(checkout, end);
    await checkout.findEnd();
    return checkout.route() === 'OnlinePayment' ? 'page' : toldOf(checkout);
  },
};

const [CREATED, COMPLETED, REVERSED, FAILED] = ['created', 'completed', 'reversed', 'failed'] as const;
const atTheDoor = true;

/**
 * Success may only be told where food comes, and one wish may only become one meal. Nothing is told of an order that
 * doesn't matter any more.
 */
test.each<[End, start: string, next: string, page: string]>([
  [{ status: 'created', payment_status: COMPLETED }, 'success', 'success', 'success'],
  [{ status: 'pending_online_payment', payment_status: COMPLETED }, 'success', 'success', 'success'],
  [{ status: 'cooking', payment_status: CREATED, atTheDoor }, 'success', 'success', 'success'],
  [{ status: 'fulfilled', payment_status: COMPLETED }, 'success', 'success', 'success'],
  [{ status: 'fulfilled', payment_status: COMPLETED, hours: 2 }, 'success', 'new order', 'success'],
  [{ status: 'kitchen_delay', payment_status: COMPLETED, hours: 2 }, 'success', 'success', 'success'],
  [{ status: 'created', payment_status: COMPLETED, hours: 24 }, 'nothing', 'new order', 'success'],
  [{ status: 'canceled', payment_status: COMPLETED }, 'cancelled', 'new order', 'cancelled'],
  [{ status: 'canceled', payment_status: REVERSED }, 'cancelled', 'new order', 'cancelled'],
  [{ status: 'canceled', payment_status: CREATED, atTheDoor }, 'cancelled', 'new order', 'cancelled'],
  [{ status: 'canceled', payment_status: COMPLETED, hours: 24 }, 'nothing', 'new order', 'cancelled'],
  [{ status: 'failed', payment_status: COMPLETED }, 'cancelled', 'new order', 'cancelled'],
  [{ status: 'canceled', payment_status: CREATED }, 'nothing', 'new order', 'not paid'],
  [{ status: 'failed', payment_status: FAILED }, 'nothing', 'new order', 'not paid'],
  [{ status: 'payment_failed', payment_status: FAILED }, 'nothing', 'new order', 'not paid'],
  [{ status: 'created', payment_status: REVERSED }, 'nothing', 'new order', 'not paid'],
  [{ status: 'pending_online_payment', payment_status: CREATED }, 'nothing', 'same order', 'page'],
])('an order with %j', async (end, start, next, page) => {
  const told: string[] = [];
  for (const hear of Object.values(moments)) told.push(await hear(end));
  expect(told).toEqual([start, next, page]);
});

test('an unpaid order that the backend cancels once another one takes its place isn’t told as cancelled', async () => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  await checkout.press('refused');
  await pass(5);
  checkout.closeDialog();
  checkout.choose('cash');
  await checkout.confirm(7);
  endOrder(checkout, { status: 'canceled', payment_status: FAILED });
  await pass(10);
  expect([checkout.orders(), toldOf(checkout)]).toEqual([2, 'success']);
  checkout.closeDialog();
  expect(toldOf(checkout)).toBe('nothing');
});

test('an order that its store cancels after its success, while the app is closed, is told at the next start', async () => {
  const checkout = await atTheCheckout('cash');
  await checkout.confirm();
  expect(toldOf(checkout)).toBe('success');
  await checkout.restart();
  expect(toldOf(checkout)).toBe('nothing');
  endOrder(checkout, { status: 'canceled', payment_status: CREATED });
  await checkout.restart();
  expect(toldOf(checkout)).toBe('cancelled');
});

test('an order that its store cancels while the app is closed is told, though another was sent after it', async () => {
  const checkout = await atTheCheckout('cash');
  await checkout.confirm();
  checkout.closeDialog();
  await checkout.changeMeal();
  checkout.choose('cash');
  await checkout.confirm();
  const [, first] = checkout.ownOrders();
  Object.assign(first ?? {}, { status: 'canceled' });
  await checkout.restart();
  expect(checkout.use(({ getState }) => getState().order.canceledOrder?.id)).toBe(first?.id);
});
