import { startApp } from '../../../test/app';
import { cartActions } from '../cart/actions';
import { cartTypes } from '../cart/types';
import { dialogActions } from '../dialog/actions';
import { getDialog } from '../dialog/registry';
import type { DialogDescriptor } from '../dialog/types';
import { rateActions } from '../rate/lateActions';

const { showDialog } = dialogActions;

const startWithCart = (dialog: DialogDescriptor) => {
  const app = startApp('Cart');
  app.dispatch({
    type: cartTypes.UPDATE_CART_PRICES_SUCCESS,
    target: 'prices',
    payload: { items: [], total: 9 },
  });
  app.dispatch(cartActions.orderLoading());
  app.dispatch(showDialog(dialog));
  return { ...app, cart: () => app.getState().cart };
};

test.each([
  ['on delivery opens the orders and empties the cart', false, 'ActiveOrders', 0],
  ['online stays where it is', true, 'Cart', 9],
])('a customer who pays %s', (_, isOnline, route, total) => {
  const showRateModal = jest.fn(() => () => undefined);
  rateActions.showRateModal.provide(showRateModal);
  const dialog = getDialog('orderCreated')({ isOnline });
  const app = startWithCart(dialog);
  if (dialog.dialogType === 'orderCreated') dialog.dialogContent.onAccept?.();
  expect([app.route(), app.cart().prices.total]).toEqual([route, total]);
  expect(showRateModal).toHaveBeenCalledTimes(1);
});

test('who looks at the order under way first can use the cart again', () => {
  const onConfirm = jest.fn();
  const app = startWithCart(getDialog('activeOrder')({ onConfirm }));
  app.answer('onRejectDialog');
  expect([app.route(), app.cart().loadingOrder, app.cart().prices.total]).toEqual(['ActiveOrders', false, 9]);
  expect(onConfirm).not.toHaveBeenCalled();
});

test('leaving without an address empties the cart', () => {
  const app = startWithCart(getDialog('exitWithoutEnteringAddress')());
  app.answer('onAcceptDialog');
  expect([app.route(), app.cart().prices.total]).toEqual(['Menu', 0]);
});
