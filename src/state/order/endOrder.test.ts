import { authService } from '@services/auth';
import { cartService } from '@services/cart';
import { orderService } from '@services/orders';
import { type SentOrder, sentOrders } from '@services/orders/sentOrders';
import { waitFor } from '@testing-library/react-native';
import type { OrderRecord } from '@wire/orders';
import { answerFromBackend, signInBefore } from '../../../test/backend';
import { sampleGiftCard, sampleLine, sampleUser } from '../../../test/samples';
import { createTestStore } from '../../../test/store';
import { authFetches } from '../auth/slice';
import { cartSlice } from '../cart/slice';
import { tellSuccess } from './endOrder';

const { app: server } = answerFromBackend();

afterEach(() => authService.cleanLocalStorage());

const sent = (items: SentOrder['prices']['items']): SentOrder => ({
  id: 1,
  sentAt: 1,
  userId: 0,
  isGuest: true,
  prices: { items, total: 12 },
  points: 200,
  wishes: '',
  tries: [],
});

test('an order that is told late leaves alone the cart that was filled since then', async () => {
  const store = createTestStore();
  await sentOrders.add(sent([sampleLine({ menuableId: 1 })]));
  const prices = { items: [sampleLine({ menuableId: 2 })], total: 12 };
  store.dispatch(cartSlice.actions.GET_STORED_CART({ prices, coupon: 'PROMO10' }));
  await store.dispatch(tellSuccess(1));
  expect(store.getState().cart).toMatchObject({ prices, coupon: 'PROMO10' });
  expect(store.getState().dialog.dialogs).toMatchObject([
    { dialogType: 'orderCreated', dialogContent: { points: 200 } },
  ]);
});

test('a gift card for somebody else remains in the cart when an earlier one turns out to be paid', async () => {
  const store = createTestStore();
  await sentOrders.add({ ...sent([sampleGiftCard()]), id: 5 });
  // A changed card keeps its number.
  const next = sampleGiftCard({ receiver: { name: 'Leo', email: 'leo@example.com' } });
  store.dispatch(cartSlice.actions.GET_STORED_CART({ prices: { items: [next], total: next.total } }));
  await store.dispatch(tellSuccess(5));
  expect(store.getState().cart.prices.items).toEqual([next]);
});

test('an order that another tab of the browser has told first leaves alone the cart that was filled there since', async () => {
  const store = createTestStore();
  const ordered = sent([sampleLine()]);
  store.dispatch(cartSlice.actions.GET_STORED_CART({ prices: ordered.prices }));
  await sentOrders.add({ ...ordered, id: 3, isTold: true });
  const next = sampleLine({ menuableId: 2 });
  await cartService.setCart({ prices: { items: [next], total: next.total } });
  await store.dispatch(tellSuccess(3));
  expect(store.getState().cart.prices.items).toEqual([next]);
  expect(await cartService.getCart()).toMatchObject({ prices: { items: [next] } });
});

test.each([
  ['before the order', 1200],
  ['since then, because the app was closed meanwhile', 700],
])('points that were read %s are taken off once', async (_, totalPoints) => {
  await signInBefore('ana@mail.com');
  await server.request('/control/data/users/501', {
    method: 'PATCH',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ total_points: 700 }),
  });
  const store = createTestStore();
  store.dispatch(authFetches.USER_INFO.success(sampleUser({ totalPoints })));
  const order = sent([sampleLine({ withLoyalty: true, pointsSpent: 500 })]);
  await sentOrders.add({ ...order, id: 2, prices: { ...order.prices, pointsSpent: 500 } });
  await store.dispatch(tellSuccess(2));
  await waitFor(() => expect(store.getState().auth.currentUser?.totalPoints).toBe(700));
});

test('an order that its store cancels right after its success is told as cancelled', async () => {
  const record = { id: 4, status: 'created', payment_method: 'cash' } as OrderRecord;
  jest.spyOn(orderService, 'getActiveOrders').mockResolvedValue({ ok: true, data: [] });
  jest
    .spyOn(orderService, 'getOrder')
    .mockResolvedValue({ ok: true, data: { ...record, status: 'canceled' } });
  const store = createTestStore();
  store.dispatch(authFetches.USER_INFO.success(sampleUser()));
  await store.dispatch(tellSuccess(4, record));
  await waitFor(() => expect(store.getState().order.canceledOrder?.id).toBe(4));
});
