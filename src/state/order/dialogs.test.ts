import { startApp } from '../../../test/app';
import { cartDialogs } from '../cart/dialogs';
import { cartFetches } from '../cart/slice';
import { dialogActions } from '../dialog/actions';
import type { DialogDescriptor } from '../dialog/types';
import { confirmedOrderDialogs } from '../order/dialogs';
import * as rate from '../rate/actions';

const { showDialog } = dialogActions;

const startWithCart = (dialog: DialogDescriptor) => {
  const app = startApp('Cart');
  app.dispatch(cartFetches.UPDATE_CART_PRICES.success({ items: [], total: 9 }));
  app.dispatch(showDialog(dialog));
  return { ...app, cart: () => app.getState().cart };
};

test.each([
  ['elsewhere opens the orders', true, 'ActiveOrders'],
  ['above the orders stays there', false, 'Cart'],
])('a customer who is told %s', (_, leadsToOrders, route) => {
  const showRateModal = jest
    .spyOn(rate, 'showRateModal')
    .mockClear()
    .mockReturnValue(async () => undefined);
  const dialog = confirmedOrderDialogs.orderCreated({ leadsToOrders, points: 0 });
  const app = startWithCart(dialog);
  if (dialog.dialogType === 'orderCreated') dialog.dialogContent.onAccept?.();
  expect(app.route()).toBe(route);
  expect(showRateModal).toHaveBeenCalledTimes(1);
});

test('who looks at the order under way first can use the cart again', () => {
  const onConfirm = jest.fn();
  const app = startWithCart(confirmedOrderDialogs.activeOrder({ onConfirm }));
  app.answer('onRejectDialog');
  expect([app.route(), app.cart().loadingOrder, app.cart().prices.total]).toEqual(['ActiveOrders', false, 9]);
  expect(onConfirm).not.toHaveBeenCalled();
});

test('leaving without an address empties the cart', () => {
  const app = startWithCart(cartDialogs.exitWithoutEnteringAddress());
  app.answer('onAcceptDialog');
  expect([app.route(), app.cart().prices.total]).toEqual(['Menu', 0]);
});
