import { isPizza } from '@constants/products';
import { deviceStorage } from '@platform/storage';
import { authService } from '@services/auth';
import { cartService } from '@services/cart';
import { findMenuEntryForLine } from '@services/cart/availability';
import { menuItemToCartItem } from '@services/cart/menuLines';
import { isProductLine, type NewProductLine, type ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import { sentOrders } from '@services/orders/sentOrders';
import type { Composition } from '@services/pizza/composition';
import { buildPizzaForCart } from '@services/pizza/pizzaLine';
import { changePortion } from '@services/pizza/portions';
import { answerFromBackend } from '../../../test/backend';
import { startAtMenu } from '../../../test/menu';
import { sampleSchedule } from '../../../test/samples';
import { startShopping } from '../../../test/shopping';
import { loadSharedTexts } from '../../../test/texts';
import { authSlice } from '../auth/slice';
import { deliveryActions } from '../delivery/actions';
import { loyaltyActions } from '../loyalties/actions';
import { unconfirmedPointsSelector } from '../loyalties/balance';
import { composePizza } from '../pizza/compose';
import { cartActions } from './actions';
import { addItemToCart } from './fromMenu';
import { isCartPriced } from './pricedFor';
import { tipSelector } from './tips';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  await authService.cleanLocalStorage();
  await sentOrders.forgetCustomer();
});

const atTheMenu = async () => {
  const app = await startAtMenu();
  const cart = () => app.getState().cart;
  const entries = app.getState().menu.menuList.filter(({ variants }) => !variants);
  const lineOf = (index: number) => menuItemToCartItem(entries[index] as MenuEntry);
  const quantities = () => cart().prices.items.map(({ quantity }) => quantity);
  return { ...app, cart, lineOf, quantities };
};

test('the cart holds what the backend has priced, and one change at a time', async () => {
  const app = await atTheMenu();
  const [one, other] = [app.lineOf(0), app.lineOf(1)];
  const added = await Promise.all([one, other].map(line => app.dispatch(cartActions.addCartItem(line))));
  expect([added, app.quantities()]).toEqual([[true, false], [1]]);
  await app.dispatch(cartActions.addCartItem(other));
  await app.dispatch(cartActions.addCartItem(one));
  expect(app.quantities()).toEqual([2, 1]);
  const [line] = app.cart().prices.items;
  expect(app.cart().prices.total).toBeGreaterThan(line?.total ?? 0);

  backend.faults.add('cl', { method: 'POST', path: '/shopping_carts/prices', answer: { status: 500 } });
  expect(await app.dispatch(cartActions.addCartItem(one))).toBe(false);
  expect(app.quantities()).toEqual([2, 1]);
});

test('nothing comes into the cart between a pricing that was given up and the one in its place', async () => {
  const app = await atTheMenu();
  const delay = (delay_ms: number) =>
    backend.faults.add('cl', { method: 'POST', path: '/shopping_carts/prices', times: 1, delay_ms });
  delay(50);
  const givenUp = app.dispatch(cartActions.addCartItem(app.lineOf(0)));
  await new Promise(resolve => setTimeout(resolve, 10));
  delay(200);
  const replacing = app.dispatch(cartActions.replaceCartItems([app.lineOf(1)]));
  await givenUp;
  expect(await app.dispatch(cartActions.addCartItem(app.lineOf(2)))).toBe(false);
  expect([await replacing, app.quantities()]).toEqual([true, [1]]);
});

test('a visitor finds the cart again after a restart, until it is emptied', async () => {
  const cola = { menuableType: 'ComplementVariant', menuableId: 6102, name: 'Cola', quantity: 1 } as const;
  const afterRestart = async () => {
    const app = await startShopping();
    await app.dispatch(cartActions.getStoredCart());
    return { ...app, ids: app.cart().prices.items.map(line => isProductLine(line) && line.menuableId) };
  };
  const before = await startShopping();
  await before.dispatch(cartActions.addCartItem(cola));
  expect(before.getState().auth.currentUser).toBeNull();
  const after = await afterRestart();
  expect(after.ids).toEqual([cola.menuableId]);
  after.dispatch(cartActions.clearCart());
  expect((await afterRestart()).ids).toEqual([]);
});

test.each([null, { name: 'Cola' }])('a stored cart whose line is %p opens as an empty one', async line => {
  await deviceStorage.set('@Cart:cart', JSON.stringify({ prices: { items: [line], total: 1990 } }));
  const app = await startShopping();
  await app.dispatch(cartActions.getStoredCart());
  expect(app.cart().prices.items).toEqual([]);
});

test('what is added in one tab of the browser stays there when another tab adds something', async () => {
  const first = await atTheMenu();
  await first.dispatch(cartActions.addCartItem(first.lineOf(0)));
  const second = await atTheMenu();
  await second.dispatch(cartActions.getStoredCart());
  await second.dispatch(cartActions.addCartItem(second.lineOf(1)));
  await first.dispatch(cartActions.followOtherTab());
  await first.dispatch(cartActions.addCartItem(first.lineOf(2)));
  expect(first.quantities()).toEqual([1, 1, 1]);
});

test.each([
  ['goes when another tab orders one of the two dishes', true, [], null],
  ['goes when another tab orders one, and keeps the other', true, [1], null],
  ['stays when another tab removes the one that was never ordered', true, [0], expect.anything()],
  ['stays when another tab empties the cart', false, [], expect.anything()],
])('a tab’s time %s', async (_, isOrdered, left, time) => {
  const first = await atTheMenu();
  await first.dispatch(cartActions.addCartItem(first.lineOf(0)));
  await first.dispatch(cartActions.addCartItem(first.lineOf(1)));
  first.dispatch(deliveryActions.setDeliveryTime(sampleSchedule('2120-12-24T12:00Z')));
  const second = await atTheMenu();
  await second.dispatch(cartActions.getStoredCart());
  const { prices } = second.cart();
  const ordered = { ...prices, items: prices.items.slice(0, 1) };
  const about = { userId: 501, isGuest: false, points: 0, wishes: '', tries: [] };
  if (isOrdered) await sentOrders.add({ ...about, sentAt: Date.now(), prices: ordered, isTold: true });
  await second.dispatch(
    cartActions.replaceCartItems(prices.items.filter((__, index) => left.includes(index))),
  );
  second.dispatch(deliveryActions.setDeliveryTime(null));
  await first.dispatch(cartActions.followOtherTab());
  expect([first.quantities().length, first.getState().delivery.deliveryTime]).toEqual([left.length, time]);
});

test('a declined tip stays declined after a restart, and the prices stay valid', async () => {
  const before = await atTheMenu();
  before.dispatch(authSlice.actions.COUNT_SESSION());
  await before.dispatch(cartActions.addCartItem(before.lineOf(0)));
  before.dispatch(cartActions.setTipValue(0));
  expect(tipSelector(before.getState())).toBe(0);
  const after = await atTheMenu();
  expect(tipSelector(after.getState())).toBeGreaterThan(0);
  await after.dispatch(cartActions.getStoredCart());
  expect([tipSelector(after.getState()), isCartPriced(after.getState())]).toEqual([0, true]);
});

test('a dish whose price comes while the app returns stays in the cart', async () => {
  const app = await atTheMenu();
  await app.dispatch(cartActions.addCartItem(app.lineOf(0)));
  const stored = await cartService.getCart();
  jest.spyOn(cartService, 'getCart').mockImplementationOnce(async () => {
    await app.dispatch(cartActions.addCartItem(app.lineOf(1)));
    return stored;
  });
  await app.dispatch(cartActions.followOtherTab());
  expect(app.quantities()).toEqual([1, 1]);
});

test('a line that is changed into what another one holds joins it', async () => {
  const app = await atTheMenu();
  await app.dispatch(cartActions.addCartItem(app.lineOf(0)));
  await app.dispatch(cartActions.addCartItem(app.lineOf(1)));
  await app.dispatch(cartActions.replaceCartItem(app.lineOf(0), { ...app.lineOf(1), quantity: 2 }));
  expect(app.quantities()).toEqual([3]);
});

test('a code that is refused costs the customer no product', async () => {
  const app = await atTheMenu();
  await app.dispatch(cartActions.addCartItem(app.lineOf(0)));
  await app.dispatch(cartActions.redeemCoupon('NADA'));
  expect([app.cart().coupon, app.quantities()]).toEqual([null, [1]]);
  expect(app.cart().couponError).not.toBeNull();
});

test('points that a line spends come back with it', async () => {
  const app = await atTheMenu();
  await app.dispatch(loyaltyActions.getLoyalties());
  const [reward] = app.getState().loyalties.loyalties;
  const points = () => unconfirmedPointsSelector(app.getState());
  const before = points();
  if (!reward) throw new Error('Points buy nothing any more');
  await app.dispatch(loyaltyActions.redeemLoyalty(reward));
  expect([app.cart().prices.total, points()]).toEqual([0, before - reward.points]);
  app.dispatch(cartActions.clearCart());
  expect(points()).toBe(before);
});

test('a pizza that points have bought stays so when it is changed, but for what is added', async () => {
  const app = await atTheMenu();
  await app.dispatch(loyaltyActions.getLoyalties());
  const { menu, pizza, loyalties } = app.getState();
  const reward = loyalties.loyalties.find(({ menuableType }) => isPizza(menuableType));
  const ham = pizza.ingredients.find(({ name }) => name === 'Jamón');
  if (!reward || !ham) throw new Error('Points buy no pizza any more');
  await app.dispatch(loyaltyActions.redeemLoyalty(reward));
  const line = app.cart().prices.items[0] as ProductLine;

  const entry = findMenuEntryForLine(menu.menuList, line) as MenuEntry;
  const made = (await app.dispatch(composePizza(entry, line))) as Composition;
  expect(made.variants.map(({ menuableId }) => menuableId)).toEqual([reward.menuableId]);
  const withHam = buildPizzaForCart(changePortion(made, ham, { side: 'all', quantity: 1 })) as NewProductLine;
  await app.dispatch(cartActions.replaceCartItem(line, withHam));
  expect(app.cart().prices).toMatchObject({ pointsSpent: reward.points, subtotal: 1000 });
});

test('whatever a customer does, the total is what the backend asks for those lines', async () => {
  const app = await atTheMenu();
  let seed = 7;
  const random = (below: number) => {
    seed = (seed * 16_807) % 2_147_483_647;
    return seed % below;
  };
  const expected = new Map<number, number>();
  const change = (id: number, by: number) => {
    const next = Math.max(0, (expected.get(id) ?? 0) + by);
    if (next === 0) expected.delete(id);
    else expected.set(id, next);
  };
  for (let step = 0; step < 40; step += 1) {
    const line = app.lineOf(random(4));
    if (!isProductLine(line)) throw new Error('Not a product');
    const kind = random(5);
    const held = app
      .cart()
      .prices.items.find(each => isProductLine(each) && each.menuableId === line.menuableId);
    if (kind < 3) {
      await app.dispatch(cartActions.addCartItem(line));
      change(line.menuableId, 1);
    } else if (held && kind === 3) {
      await app.dispatch(cartActions.removeCartItem({ ...held, quantity: 1 }));
      change(line.menuableId, -1);
    } else if (held) {
      await app.dispatch(cartActions.removeAllCartItem(held));
      expected.delete(line.menuableId);
    }
  }
  const { items, total } = app.cart().prices;
  expect(new Map(items.filter(isProductLine).map(each => [each.menuableId, each.quantity]))).toEqual(
    expected,
  );
  expect(total).toBe(items.reduce((sum, each) => sum + each.total, 0));
});

test('what comes in from the menu is reported, with the better size that is offered for it', async () => {
  const app = await atTheMenu();
  const pizza = { menuableType: 'PizzaVariant', menuableId: 1202, name: 'Pepperoni', quantity: 1 };
  await app.dispatch(addItemToCart(pizza));
  const events = app.seen.filter(({ type }) => type === '@@ANALYTICS/LOG_EVENT');
  expect(events.map(({ payload }) => payload)).toMatchObject([
    { eventName: 'upselling_show', productName: 'Pepperoni' },
    { eventName: 'home_pizza_pepperoni_add' },
  ]);
});
