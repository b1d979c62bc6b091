import { signatureOf } from '@services/orders/underWay';
import { sampleLine } from '../../../test/samples';
import { createTestStore } from '../../../test/store';
import { cartFetches, cartSlice } from '../cart/slice';
import { settingsFetches } from '../settings/slice';
import { onSuccesfullPayment } from './endPayment';

test('an order tells the points that the checkout has promised', () => {
  const store = createTestStore();
  store.dispatch(settingsFetches.GET_ORDER_SETTINGS.success({ pointsConvertFactor: 10 } as never));
  const prices = { items: [sampleLine({ total: 10, loyaltyMultiplier: 2 })], total: 12 };
  store.dispatch(cartFetches.UPDATE_CART_PRICES.success(prices as never));
  store.dispatch(onSuccesfullPayment({ isOnline: true }));
  expect(store.getState().dialog.dialogs).toMatchObject([{ dialogContent: { points: 200 } }]);
});

test('an order that is told late leaves alone the cart that was filled since then', () => {
  const store = createTestStore();
  const prices = { items: [sampleLine({ menuableId: 2 })], total: 12 };
  store.dispatch(cartSlice.actions.GET_STORED_CART({ prices, coupon: 'PROMO10' }));
  const ordered = signatureOf([sampleLine({ menuableId: 1 })]);
  store.dispatch(onSuccesfullPayment({ isOnline: true, ordered }));
  expect(store.getState().cart).toMatchObject({ prices, coupon: 'PROMO10' });
  expect(store.getState().dialog.dialogs).toMatchObject([{ dialogType: 'orderCreated' }]);
});
