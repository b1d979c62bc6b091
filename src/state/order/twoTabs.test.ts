import { menuItemToCartItem } from '@services/cart/menuLines';
import { cartActions } from '@state/cart/actions';
import { validateOrder } from '@state/order/validateOrder';
import { atTheCheckout, type Checkout, pass } from '../../../test/checkout';
import { shownOrder } from '../cart/verifyPrices';

afterEach(() => jest.useRealTimers());

/** A cash order that takes 20 seconds to be made, and a second tab of the browser. */
const inSecondTab = async (secondsBefore: number) => {
  const checkout = await atTheCheckout('cash');
  checkout.slowDown('/orders', 20);
  await checkout.confirm(secondsBefore);
  await checkout.restart();
  checkout.choose('cash');
  return checkout;
};

const quantities = (checkout: Checkout) => checkout.cart().prices.items.map(({ quantity }) => quantity);

test('a cart that is filled in another tab while an order is being made stays', async () => {
  const checkout = await inSecondTab(3);
  await checkout.changeMeal();
  await pass(60);
  await checkout.use(({ dispatch }) => dispatch(cartActions.followOtherTab()));
  expect([checkout.orders(), quantities(checkout)]).toEqual([1, [8]]);
});

test('what was ordered in another tab can’t be confirmed again, though both tabs stay in sight', async () => {
  const checkout = await inSecondTab(3);
  await pass(60);
  expect(quantities(checkout)).toEqual([15]);
  await checkout.pressConfirm(15);
  expect([checkout.orders(), checkout.told(), quantities(checkout)]).toEqual([
    1,
    expect.stringMatching('en otra pestaña'),
    [],
  ]);
});

test('a dish that is added and confirmed in another tab meanwhile stays, and the customer is told so', async () => {
  const checkout = await inSecondTab(11);
  await checkout.add();
  await checkout.confirm(60);
  expect([checkout.told(), checkout.orders(), quantities(checkout)]).toEqual(['orderCreated', 1, [1]]);
  checkout.closeDialog();
  expect(checkout.told()).toMatch('Sigue en tu carrito');
});

/** A second order whose page is open when the bank confirms the first payment. */
const withFirstPaidLate = async () => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  const address = await checkout.press('paid', false);
  const [first] = checkout.ownOrders();
  if (!first) throw new Error('Nothing was ordered');
  first.payment_status = 'created';
  checkout.reply('GET', '/orders_job', 200, { status: 'created' });
  checkout.comeBack(address);
  await pass(5);
  await checkout.changeMeal();
  await checkout.confirm();
  checkout.answer('onAcceptDialog');
  await pass(14);
  first.payment_status = 'completed';
  await pass(20);
  return checkout;
};

test('the second order’s page stays open when the bank confirms the first payment late', async () => {
  const checkout = await withFirstPaidLate();
  expect([checkout.route(), checkout.told(), checkout.paidOrders()]).toEqual(['OnlinePayment', undefined, 1]);
  await checkout.press('paid');
  await pass(10);
  expect([checkout.told(), checkout.paidOrders(), quantities(checkout)]).toEqual(['orderCreated', 2, []]);
});

test('neither the first order’s late success nor the second one’s refusal takes the other’s place', async () => {
  const checkout = await withFirstPaidLate();
  await checkout.press('refused');
  await pass(10);
  const told = [checkout.told()];
  checkout.closeDialog();
  told.push(checkout.told());
  expect(told.sort()).toEqual([expect.stringMatching(/^Hubo un error al generar el pago/), 'orderCreated']);
});

test('a dish that another tab has replaced at the same price is shown before it is ordered', async () => {
  const checkout = await atTheCheckout('cash');
  const [line] = checkout.cart().prices.items;
  if (!line) throw new Error('The cart is empty');
  const seen = checkout.use(({ getState }) => shownOrder(getState()));
  await checkout.use(({ dispatch, getState }) => {
    const others = getState()
      .menu.menuList.filter(({ variants, price }) => !variants && price === line.price)
      .map(entry => ({ ...menuItemToCartItem(entry), quantity: line.quantity }));
    return dispatch(
      cartActions.replaceCartItems(others.filter(({ name }) => name !== line.name).slice(0, 1)),
    );
  });
  checkout.use(({ dispatch }) => dispatch(validateOrder({ seen })));
  await pass(15);
  expect([checkout.orders(), checkout.told()]).toEqual([0, expect.stringMatching('ha cambiado')]);
});
