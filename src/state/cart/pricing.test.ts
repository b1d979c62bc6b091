import { authService } from '@services/auth';
import { cartService } from '@services/cart';
import { menuItemToCartItem } from '@services/cart/menuLines';
import type { MenuEntry } from '@services/models/menu';
import { waitFor } from '@testing-library/react-native';
import { answerFromBackend, hoursLater } from '../../../test/backend';
import { startShopping } from '../../../test/shopping';
import { loadSharedTexts } from '../../../test/texts';
import { authActions } from '../auth/actions';
import { paymentActions } from '../payment/actions';
import { cartActions } from './actions';
import { keepCartPriced } from './keepCartPriced';
import { isCartPriced, pricingContextOf } from './pricedFor';
import { priceAnew } from './pricing';
import { shownOrder, verifyPrices } from './verifyPrices';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  await authService.cleanLocalStorage();
});

const MENU = ['Palitos de ajo', 'Agua mineral'] as const;

/** A visitor with garlic sticks and a code in the cart, for a delivery from store 7. */
const withACart = async () => {
  const app = await startShopping();
  const lineOf = (name: (typeof MENU)[number]) => {
    const entry = app.getState().menu.menuList.find(({ menuable }) => menuable.name === name);
    return menuItemToCartItem(entry as MenuEntry);
  };
  await app.dispatch(cartActions.addCartItem(lineOf('Palitos de ajo')));
  await app.dispatch(cartActions.redeemCoupon('PROMO10'));
  keepCartPriced(app);

  const isPriced = () => isCartPriced(app.getState());
  const settled = () => waitFor(() => expect(app.cart().pricesLoading).toBe(false));
  const asked = () =>
    new Promise<void>(resolve => {
      const stop = app.subscribe(() => {
        if (!app.cart().pricesLoading) return;
        stop();
        resolve();
      });
    });
  /** The total that the order would have if the checkout sent it now. */
  const askedFor = async () => {
    const { prices, coupon } = app.cart();
    const buying = pricingContextOf(app.getState());
    const answer =
      buying && (await cartService.getCartPrices({ ...buying, lines: prices.items, code: coupon }));
    return answer?.ok && answer.data.total;
  };
  const told = () => app.cart().prices.total;
  return { ...app, lineOf, isPriced, settled, asked, askedFor, told };
};

type App = Awaited<ReturnType<typeof withACart>>;

const signIn = (app: App, email = 'ana@mail.com') =>
  app.dispatch(authActions.login({ email, password: 'Clave123!' }));

const PRICED = 4641;

/** Each change that affects prices, with the cart's total after it. */
const changes: readonly [string, number, (app: App) => Promise<unknown>][] = [
  ['line', 5802, app => app.dispatch(cartActions.addCartItem(app.lineOf('Agua mineral')))],
  ['store', 4990, app => app.move(8, 'kz_delivery')],
  ['way to the customer', 3141, app => app.move(7, 'in_store')],
  ['customer', 3141, app => signIn(app)],
];

const failPrices = (times?: number) =>
  backend.faults.add('cl', {
    method: 'POST',
    path: '/shopping_carts/prices',
    times,
    answer: { status: 500 },
  });

describe.each(changes)('with another %s', (what, total, change) => {
  test('the cart tells what it costs now', async () => {
    const app = await withACart();
    await change(app);
    await waitFor(() => expect(app.isPriced()).toBe(true));
    expect([app.told(), await app.askedFor()]).toEqual([total, total]);
  });

  test('for which no price comes, the old price stands for the old order, or nothing can be ordered', async () => {
    const app = await withACart();
    failPrices(1);
    await change(app);
    await app.settled();
    expect([app.told(), app.isPriced()]).toEqual([PRICED, what !== 'customer']);
    expect(app.message()).toEqual(what === 'customer' ? undefined : expect.any(String));
    if (!app.isPriced()) await app.dispatch(priceAnew());
    expect(await app.askedFor()).toBe(app.told());
  });

  test('that something else overtakes, what came last counts', async () => {
    const app = await withACart();
    const asked = app.asked();
    const changing = change(app);
    await asked;
    await app.dispatch(cartActions.replaceCartItems([app.lineOf('Agua mineral')]));
    await changing;
    await waitFor(() => expect(app.isPriced()).toBe(true));
    expect(app.cart().prices.items).toMatchObject([{ name: 'Agua mineral' }]);
    expect(await app.askedFor()).toBe(app.told());
  });
});

test.each(changes.slice(1))(
  'a product on its way into the cart comes in spite of another %s',
  async (_, __, change) => {
    const app = await withACart();
    const path = '/shopping_carts/prices';
    backend.faults.add('cl', { method: 'POST', path, times: 1, delay_ms: 100 });
    const adding = app.dispatch(cartActions.addCartItem(app.lineOf('Agua mineral')));
    await change(app);
    expect(await adding).toBe(true);
    await waitFor(() => expect(app.isPriced()).toBe(true));
    expect(app.cart().prices.items).toMatchObject(MENU.map(name => ({ name, quantity: 1 })));
    expect(await app.askedFor()).toBe(app.told());
  },
);

test('nobody orders for a total that they haven’t seen', async () => {
  const app = await withACart();
  failPrices(2);
  await signIn(app);
  await app.settled();
  expect(await app.dispatch(verifyPrices())).toBe(false);
  expect(await app.dispatch(verifyPrices())).toBe(false);
  expect(app.message()).toMatch('ha cambiado');
  expect(await app.dispatch(verifyPrices())).toBe(true);
});

test('nobody pays more, or otherwise, than the checkout showed when they pressed', async () => {
  const app = await withACart();
  app.dispatch(paymentActions.updatePaymentMethod('cash'));
  const seen = shownOrder(app.getState());
  app.dispatch(paymentActions.updatePaymentMethod('credit'));
  expect(await app.dispatch(verifyPrices(seen))).toBe(false);
  expect(app.message()).toMatch('Tu pedido ha cambiado');
  app.dispatch(paymentActions.updatePaymentMethod('cash'));
  expect(await app.dispatch(verifyPrices(seen))).toBe(true);
  await app.dispatch(cartActions.addCartItem(app.lineOf('Agua mineral')));
  expect(await app.dispatch(verifyPrices(seen))).toBe(false);
});

test('nobody orders for a total that has changed since', async () => {
  const app = await withACart();
  await signIn(app);
  await waitFor(() => expect([app.isPriced(), app.told()]).toEqual([true, 3141]));
  backend.setClock({ now: hoursLater(24) });
  expect(await app.dispatch(verifyPrices())).toBe(false);
  expect([app.told(), await app.askedFor()]).toEqual([PRICED, PRICED]);
});

test('nobody spends more points than they have seen', async () => {
  const app = await withACart();
  await signIn(app);
  const reward = { menuableType: 'ComplementVariant', menuableId: 6101, name: 'Cola', quantity: 1 };
  await app.dispatch(cartActions.replaceCartItems([{ ...reward, withLoyalty: true }], null));
  const buying = pricingContextOf(app.getState());
  const answer = buying && (await cartService.getCartPrices({ ...buying, lines: app.cart().prices.items }));
  const body = { ...(answer?.ok && answer.data), points_spent: 450 };
  const path = '/shopping_carts/prices';
  backend.faults.add('cl', { method: 'POST', path, answer: { status: 200, body } });
  expect(app.cart().prices.pointsSpent).toBe(150);
  expect(await app.dispatch(verifyPrices())).toBe(false);
  expect(app.message()).toMatch('450 Crusto Puntos');
  expect(await app.dispatch(verifyPrices())).toBe(true);
});

test('a visitor’s cart outlives the app once they have signed in', async () => {
  const app = await withACart();
  await signIn(app);
  await waitFor(async () => expect(await cartService.getCart()).toMatchObject({ prices: { total: 3141 } }));
});

test('a change that fails costs no code', async () => {
  const app = await withACart();
  failPrices();
  await app.dispatch(cartActions.removeCoupon());
  await app.dispatch(cartActions.redeemCoupon('NADA'));
  backend.reset();
  expect([app.cart().coupon, app.told(), await app.askedFor()]).toEqual(['PROMO10', PRICED, PRICED]);
});

test.each([
  ['collected at the store of a link, it is delivered now', 8, 'in_store', 'Delivery: Av. Principal 100'],
  ['delivered by another store, nothing is said', 8, 'kz_delivery', undefined],
] as const)('a cart that outlives the app says where it goes: %s', async (_, id, type, place) => {
  const before = await withACart();
  await before.move(id, type);
  const app = await startShopping();
  keepCartPriced(app);
  await app.dispatch(cartActions.getStoredCart());
  await waitFor(() => expect(isCartPriced(app.getState())).toBe(true));
  expect(app.message()).toEqual(place && expect.stringContaining(place));
});
