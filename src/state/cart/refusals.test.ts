import type { NewLine } from '@services/models/cart';
import { waitFor } from '@testing-library/react-native';
import { answerFromBackend } from '../../../test/backend';
import { sampleCombo, sampleLine } from '../../../test/samples';
import { startShopping } from '../../../test/shopping';
import { loadSharedTexts } from '../../../test/texts';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { menuFetches } from '../menu/slice';
import { navigate } from '../nav/actions';
import { cartActions } from './actions';

const { backend, app: server } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(() => backend.reset());

const garden = sampleLine({
  menuableType: 'PizzaVariant',
  menuableId: 1303,
  name: 'Vegetariana',
  variantName: 'Familiar',
  quantity: 2,
});
const cola = sampleLine({ menuableId: 6102, name: 'Cola' });

const withLines = async (...lines: NewLine[]) => {
  const app = await startShopping();
  await app.dispatch(cartActions.replaceCartItems(lines));
  const quantities = () =>
    app.cart().prices.items.map(line => 'menuableId' in line && [line.menuableId, line.quantity]);
  const closeDialog = () => app.dispatch(dialogActions.closeDialog(0, app.getState().dialog.dialogs[0]));
  return { ...app, quantities, closeDialog };
};

type App = Awaited<ReturnType<typeof withLines>>;

test.each<[string, (app: App) => Thunk<Promise<boolean>>, [number, number][]]>([
  ['is taken out', () => cartActions.removeAllCartItem(garden), [[6102, 2]]],
  [
    'becomes smaller',
    () => cartActions.replaceCartItem(garden, { ...garden, menuableId: 1301 }),
    [
      [1301, 2],
      [6102, 2],
    ],
  ],
  [
    'can’t be had any more',
    app => cartActions.replaceCartItems(app.cart().prices.items.slice(1)),
    [[6102, 2]],
  ],
])(
  'a pizza beside which a rule makes drinks cheaper %s: the drinks stay, at their own price',
  async (_, act, left) => {
    const app = await withLines(garden, { ...cola, ruleId: 4 }, { ...cola, ruleId: 4 });
    await app.dispatch(act(app));
    expect(app.message()).toMatch('Al quitar el producto Vegetariana - Familiar, Tradicional perderás');
    app.closeDialog();
    await waitFor(() => expect(app.quantities()).toEqual(left));
    expect(app.cart().prices.items.at(-1)?.total).toBe(2 * 2490);
  },
);

test.each([
  [
    'Menu',
    'Quitamos el código PROMO3000 de tu pedido.\nPara utilizar este código tu pedido debe ser superior a $\u00a015.000',
  ],
  ['Cart', undefined],
] as const)(
  'a coupon that a smaller order is too small for is told on the %s, if not by its field',
  async (routeName, told) => {
    const app = await withLines({ ...garden, quantity: 1 }, cola);
    await app.dispatch(cartActions.redeemCoupon('PROMO3000'));
    app.dispatch(navigate({ routeName }));
    await app.dispatch(cartActions.removeAllCartItem(cola));
    expect([app.message(), app.cart().coupon, app.cart().couponError?.code]).toEqual([told, null, 1058]);
  },
);

test.each([
  ['a coupon stays behind, and the customer knows', 'PROMO10', null, 'Quitamos el código PROMO10'],
  ['a gift card comes along', 'GF123', 'GF123', undefined],
])('to another store %s', async (_, code, kept, told) => {
  const app = await withLines(garden);
  await app.dispatch(cartActions.redeemCoupon(code));
  await app.move(8, 'kz_delivery');
  expect([app.cart().coupon, app.cart().prices.giftCard?.code ?? null]).toEqual([kept, kept]);
  expect(app.message()).toEqual(told && expect.stringContaining(told));
});

test('what can’t be had any more is named to whoever adds it', async () => {
  const app = await withLines(cola);
  await app.dispatch(cartActions.addCartItem({ ...garden, menuableId: 9999 }));
  expect(app.message()).toBe('Algunos elementos presentes en la orden no están disponibles: Vegetariana');
});

const patch = (record: string, body: object) =>
  server.request(`/control/data/${record}?country=cl`, {
    method: 'PATCH',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

test.each([
  ['is sold out', { available: false }],
  ['has become a promotion for another level', { from_level: 3 }],
])('beside a product that is sold out, a combo that %s doesn’t lock the cart', async (_, change) => {
  const combo = sampleCombo({
    offerId: 30,
    groupProducts: [
      { ...garden, offerGroupId: 301 },
      { menuableType: 'Complement', menuableId: 64, name: 'Limonada', offerGroupId: 302 },
    ],
  });
  const app = await withLines(garden, cola, combo);
  await patch('variants/6102', { available: false });
  await patch('offers/30', change);
  await app.dispatch(cartActions.removeAllCartItem(cola));
  expect(app.content().missingItems).toMatchObject([{ menuableId: 6102 }, { offerId: 30 }]);
  app.answer('onRemove');
  await waitFor(() => expect(app.quantities()).toEqual([[1303, 2]]));
});

const refuseAmount = () => {
  const body = { code: 1044, description: 'MAX_ALLOWED_ORDER_AMOUNT', metadata: { value: 300_000 } };
  const answer = { status: 400, body };
  backend.faults.add('cl', { method: 'POST', path: '/shopping_carts/prices', times: 1, answer });
};

test('a cart that costs too much isn’t called sold out while the menu can’t be loaded', async () => {
  const app = await withLines(cola);
  app.dispatch(menuFetches.GET_MENU_BY_MENU_ID.success([]));
  backend.faults.add('cl', { method: 'GET', path: '/prices', times: 1, answer: { status: 500 } });
  refuseAmount();
  await app.dispatch(cartActions.addCartItem(cola));
  expect(app.message()).toMatch('El monto máximo permitido');
});

test('an order that can’t be repeated isn’t blamed on what the cart holds meanwhile', async () => {
  const app = await withLines(garden, cola);
  await patch('variants/6102', { available: false });
  refuseAmount();
  await app.dispatch(cartActions.replaceCartItems([{ ...garden, quantity: 90 }]));
  expect(app.message()).toMatch('El monto máximo permitido');
});
