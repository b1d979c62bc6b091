import { type SentOrder, sentOrders } from '@services/orders/sentOrders';
import { sampleLine } from '../../../test/samples';
import { createTestStore } from '../../../test/store';
import { cartSlice } from '../cart/slice';
import { tellSuccess } from './endOrder';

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
