import { authService } from '@services/auth';
import { mapValuesToCartItem } from '@services/cart/giftCards';
import { menuItemToCartItem } from '@services/cart/menuLines';
import { switchVariant } from '@services/cart/upselling';
import { isProductLine, type NewLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import { waitFor } from '@testing-library/react-native';
import { answerFromBackend, signInBefore } from '../../../test/backend';
import { startShopping } from '../../../test/shopping';
import { loadSharedTexts } from '../../../test/texts';
import { authActions } from '../auth/actions';
import { confirmationOf } from '../order/confirmation';
import { paymentActions } from '../payment/actions';
import { settingsActions } from '../settings/actions';
import { cartActions } from './actions';
import { getCartPricesOptimization } from './dynamicPrices';
import { addPromotedProductToCart, getPromotedProducts } from './promotedProducts';
import { alcoholSelector, selectedPromoLine } from './selectors';
import {
  addPromoSellingOfferToCart,
  clearCurrentSelectedPromo,
  getSuggestivePromo,
  hasSuggestivePromo,
} from './suggestivePromos';
import { shouldShowMinDeliveryWarning } from './totals';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  await authService.cleanLocalStorage();
});

const ham = { id: 31, name: 'Jamón', action: 'add', quantity: 1 } as const;
const pepperoni = { menuableType: 'PizzaVariant', menuableId: 1203, name: 'Pepperoni', quantity: 1 };
const garden = { menuableType: 'PizzaVariant', menuableId: 1303, name: 'Vegetariana', quantity: 1 };
const cola = { menuableType: 'ComplementVariant', menuableId: 6102, name: 'Cola', quantity: 1 };
const combo = {
  offerId: 30,
  offerType: 'Combo',
  name: 'Combo Familiar',
  quantity: 1,
  groupProducts: [
    { ...pepperoni, offerGroupId: 301 },
    { ...cola, offerGroupId: 302 },
  ],
};

type App = Awaited<ReturnType<typeof startShopping>>;

const shopWith = async (lines: readonly NewLine[]) => {
  const app = await startShopping();
  await app.dispatch(cartActions.replaceCartItems(lines));
  return app;
};

interface Cart {
  customer?: string;
  /** A store that has no combo for these lines, so that a promotional price is proposed next. */
  store?: number;
  lines: readonly NewLine[];
  code?: string;
}

const acceptProposal = async ({ dispatch, cart, content, answer }: App) => {
  await dispatch(getCartPricesOptimization());
  const { type, savedCash, price } = content();
  answer('onAccept');
  await waitFor(() => expect(cart().pricesLoading).toBe(false));
  if (!type) return null;
  return type === 'comboDetected' ? -Number(savedCash) : price;
};

/** Accepts each kind of proposal, and returns the saving that the customer was promised. */
const takeUp = {
  'a promotion': async ({ dispatch, cart }: App) => {
    await dispatch(getSuggestivePromo());
    const [promo] = cart().suggestivePromo;
    if (!promo) return null;
    await dispatch(addPromoSellingOfferToCart(promo));
    return -Number(promo.saving);
  },
  'a combo': acceptProposal,
  'another product': acceptProposal,
  'a better size': async ({ dispatch, cart }: App) => {
    const line = cart()
      .prices.items.filter(isProductLine)
      .find(({ upsellingVariant }) => upsellingVariant);
    if (!line) return null;
    await dispatch(cartActions.replaceCartItem(line, switchVariant(line)));
    return line.upsellingVariant?.deltaPrice;
  },
};

const forPoints = { ...pepperoni, withLoyalty: true };
const small = { ...pepperoni, menuableId: 1201 };
const richer = { ...small, ingredients: [{ ...ham, quantity: 2 }] };
const sea = { ...pepperoni, menuableId: 1403, name: 'Del Mar' };
const [ana, carla] = ['ana@mail.com', 'carla@mail.com'];

// Null stands for a cart for which nothing may be proposed, because it would cost more than promised.
test.each<[keyof typeof takeUp, string, Cart, number | null, number]>([
  ['a promotion', 'points', { customer: carla, lines: [forPoints, pepperoni, cola] }, -1490, -1490],
  ['a promotion', 'a coupon', { lines: [pepperoni, cola], code: 'PROMO10' }, -1341, -1341],
  ['a promotion', 'a coupon for its pizza', { lines: [pepperoni, cola], code: 'PIZZA' }, null, 0],
  ['a promotion', 'a gift card', { lines: [pepperoni, cola], code: 'GF123' }, -1490, -1490],
  ['a promotion', 'a level’s discount', { customer: carla, lines: [small] }, null, 0],
  ['a promotion', 'plain pizzas', { lines: [richer, { ...small, quantity: 2 }] }, -4990, -4990],
  ['a combo', 'points', { customer: carla, lines: [forPoints, pepperoni, cola] }, -1490, -1490],
  ['a combo', 'a coupon', { lines: [pepperoni, cola], code: 'PROMO10' }, null, 0],
  ['a combo', 'a gift card', { lines: [pepperoni, cola], code: 'GF123' }, -1490, -1490],
  ['a combo', 'a level’s discount', { customer: ana, lines: [sea, cola] }, null, 0],
  ['another product', 'points', { customer: carla, lines: [forPoints, pepperoni] }, 1000, 1000],
  ['another product', 'a coupon', { lines: [pepperoni], code: 'PROMO10' }, null, 0],
  ['another product', 'a gift card', { lines: [pepperoni], code: 'GF123' }, 1000, 1000],
  ['another product', 'a gift card, by a rule', { store: 13, lines: [garden], code: 'GF123' }, 990, 990],
  ['another product', 'a coupon, by a rule', { store: 13, lines: [garden], code: 'PROMO10' }, null, 0],
  ['another product', 'a level’s discount', { customer: ana, lines: [sea] }, 4198, 4198],
  ['a better size', 'points', { customer: carla, lines: [forPoints, pepperoni] }, 2000, 2000],
  ['a better size', 'a coupon of 10 %', { lines: [pepperoni], code: 'PROMO10' }, 2000, 1800],
  ['a better size', 'a gift card', { lines: [pepperoni], code: 'GF123' }, 2000, 2000],
  ['a better size', 'a level’s discount', { customer: carla, lines: [small] }, 7995, 7995],
])('%s beside %s costs what it says', async (promise, _, { customer, store, lines, code }, read, charged) => {
  if (customer) await signInBefore(customer);
  const app = await startShopping();
  await app.dispatch(authActions.getUserInfo());
  if (store) await app.move(store, 'in_store');
  await app.dispatch(cartActions.replaceCartItems(lines, code));
  const before = app.cart().prices.total;
  expect(await takeUp[promise](app)).toBe(read);
  expect(app.cart().prices.total - before).toBe(charged);
});

test('a combo that is found takes only what belongs to it', async () => {
  const app = await shopWith([combo, pepperoni, cola, { ...garden, ingredients: [ham] }]);
  await app.dispatch(getCartPricesOptimization());
  expect(app.content()).toMatchObject({ type: 'comboDetected', offersAmount: 1, price: 13_990 });
  app.answer('onAccept');
  await waitFor(() => expect(app.cart().prices.items).toHaveLength(2));
  expect(app.cart().prices.items).toMatchObject([
    { offerId: 30, quantity: 2 },
    { menuableId: 1303, quantity: 1, ingredients: [ham] },
  ]);
});

test.each([
  ['stays beside a combo that is accepted then', [pepperoni, cola, garden], [30, 1303]],
  ['isn’t replaced by a combo whose pizza it has ousted', [garden, cola], [1303, 6102]],
])('what another tab puts into the cart during a proposal %s', async (_, lines, left) => {
  const app = await shopWith([pepperoni, cola]);
  await app.dispatch(getCartPricesOptimization());
  await app.dispatch(cartActions.replaceCartItems(lines));
  app.answer('onAccept');
  await waitFor(() => expect(app.cart().pricesLoading).toBe(false));
  const ids = app
    .cart()
    .prices.items.map(line => ('offerId' in line ? line.offerId : isProductLine(line) && line.menuableId));
  expect([...ids].sort()).toEqual([...left].sort());
});

test('a combo that is taken back before it has its price leaves the cart as it was', async () => {
  const app = await shopWith([pepperoni, cola]);
  await app.dispatch(getCartPricesOptimization());
  app.answer('onAccept');
  app.answer('onTakeBack');
  await waitFor(() => expect(app.cart().pricesLoading).toBe(false));
  expect(app.cart().prices.items).toMatchObject([{ menuableId: 1203 }, { menuableId: 6102 }]);
});

test('a promoted product is marked once it is in the cart, in the version that was picked', async () => {
  const app = await shopWith([pepperoni]);
  await app.dispatch(getPromotedProducts());
  const [first, ...others] = app.cart().promotedProducts;
  const picked = first?.variants?.at(-1)?.id;
  const refusal = { method: 'POST', path: '/shopping_carts/prices', times: 1, answer: { status: 500 } };
  backend.faults.add('cl', refusal);
  if (first) await app.dispatch(addPromotedProductToCart(first, picked));
  expect(app.cart().promotedProducts[0]).toMatchObject({ isAddedPromotedProduct: false });
  if (first) await app.dispatch(addPromotedProductToCart(first, picked));
  expect(app.cart().promotedProducts).toEqual([
    { ...first, selectedVariantId: picked, isAddedPromotedProduct: true },
    ...others,
  ]);
});

test('a promotion that was taken can still be given back after a restart', async () => {
  await signInBefore('ana@mail.com');
  const before = await startShopping();
  await before.dispatch(authActions.getUserInfo());
  await before.dispatch(cartActions.replaceCartItems([pepperoni, cola]));
  await before.dispatch(getSuggestivePromo());
  const [promo] = before.cart().suggestivePromo;
  if (!promo) throw new Error('Nothing is suggested any more');
  await before.dispatch(addPromoSellingOfferToCart(promo));

  const after = await startShopping();
  await after.dispatch(authActions.getUserInfo());
  await after.dispatch(cartActions.getStoredCart());
  expect(selectedPromoLine(after.getState())).toMatchObject({ offerId: promo.id });
  // The coupon makes the accepted promotion save less.
  await after.dispatch(cartActions.redeemCoupon('PROMO10'));
  await after.dispatch(getSuggestivePromo());
  expect(after.cart().suggestivePromo).toMatchObject([{ id: promo.id, saving: 1341 }]);
  const { total } = after.cart().prices;
  await after.dispatch(clearCurrentSelectedPromo());
  expect(after.cart().prices.total).toBe(total + 1341);
  expect(after.cart().prices.items).toMatchObject([{ menuableId: 1203 }, { menuableId: 6102 }]);
});

test('a promotion for products that have left the cart isn’t announced any more', async () => {
  const app = await shopWith([pepperoni, cola]);
  await app.dispatch(getSuggestivePromo());
  expect(hasSuggestivePromo(app.getState())).toBe(true);
  await app.dispatch(cartActions.replaceCartItems([cola]));
  expect(hasSuggestivePromo(app.getState())).toBe(false);
});

test('a promotion isn’t taken for the same one from the menu', async () => {
  const app = await shopWith([
    { ...combo, groupProducts: [{ ...sea, offerGroupId: 301 }, ...combo.groupProducts.slice(1)] },
    pepperoni,
    cola,
  ]);
  await app.dispatch(getSuggestivePromo());
  const promo = app.cart().suggestivePromo.find(({ id }) => id === combo.offerId);
  if (promo) await app.dispatch(addPromoSellingOfferToCart(promo));
  const line = selectedPromoLine(app.getState());
  expect(line).toMatchObject({ groupProducts: [{ menuableId: 1203 }, { menuableId: 6102 }] });
  if (line) await app.dispatch(cartActions.removeAllCartItem(line));
  expect(selectedPromoLine(app.getState())).toBeNull();
  expect(app.cart().prices.items).toHaveLength(1);
});

test.each([
  [5, false],
  [6, true],
])('with %i beers no more alcohol can be had: %s', async (quantity, isReached) => {
  const app = await startShopping();
  await app.dispatch(settingsActions.getSettings());
  const beer = app.getState().menu.menuList.find(({ menuable }) => menuable.isAlcohol);
  await app.dispatch(cartActions.addCartItem(menuItemToCartItem(beer as MenuEntry, quantity)));
  expect(alcoholSelector(app.getState())).toEqual({ most: 6, isReached });
});

const giftCard = mapValuesToCartItem(
  { amount: 20_000, name: 'Leo', email: 'leo@mail.com', from: 'Eva', message: '' },
  { giftCardId: 0 },
);

test('gift cards alone cost no delivery, and leave the way to the customer as it was chosen', async () => {
  const app = await shopWith([giftCard]);
  app.dispatch(paymentActions.updatePaymentMethod('webpay'));
  const chosen = { deliveryType: 'kz_delivery', selectedStore: { id: 7 } };
  expect(app.getState().delivery).toMatchObject(chosen);
  expect([app.cart().prices.delivery, shouldShowMinDeliveryWarning(app.getState())]).toEqual([0, false]);
  expect(confirmationOf(app.getState(), {})?.order).toMatchObject({ type: 'in_store', storeId: 7 });
  await app.dispatch(cartActions.addCartItem(cola));
  expect(app.getState().delivery).toMatchObject(chosen);
  expect(app.cart().prices).toMatchObject({
    delivery: 1500,
    items: [{ name: giftCard.name }, { name: 'Cola' }],
  });
  expect(confirmationOf(app.getState(), {})?.order).toMatchObject({ type: 'kz_delivery' });
});
