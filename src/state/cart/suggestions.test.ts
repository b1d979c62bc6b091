import { authService } from '@services/auth';
import { mapValuesToCartItem } from '@services/cart/giftCards';
import { menuItemToCartItem } from '@services/cart/menuLines';
import type { NewLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import { waitFor } from '@testing-library/react-native';
import { answerFromBackend, signInBefore } from '../../../test/backend';
import { startShopping } from '../../../test/shopping';
import { loadSharedTexts } from '../../../test/texts';
import { authActions } from '../auth/actions';
import { settingsActions } from '../settings/actions';
import { cartActions } from './actions';
import { getCartPricesOptimization } from './dynamicPrices';
import { addPromotedProductToCart, getPromotedProducts } from './promotedProducts';
import { alcoholSelector, selectedPromoLine } from './selectors';
import {
  addPromoSellingOfferToCart,
  clearCurrentSelectedPromo,
  getSuggestivePromo,
} from './suggestivePromos';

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

const shopWith = async (lines: readonly NewLine[]) => {
  const app = await startShopping();
  await app.dispatch(cartActions.replaceCartItems(lines));
  return app;
};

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

test('a combo that is taken back before it has its price leaves the cart as it was', async () => {
  const app = await shopWith([pepperoni, cola]);
  await app.dispatch(getCartPricesOptimization());
  app.answer('onAccept');
  app.answer('onTakeBack');
  await waitFor(() => expect(app.cart().pricesLoading).toBe(false));
  expect(app.cart().prices.items).toMatchObject([{ menuableId: 1203 }, { menuableId: 6102 }]);
});

test('a combo isn’t proposed in place of a coupon that saves more', async () => {
  const app = await shopWith([pepperoni, cola]);
  await app.dispatch(cartActions.redeemCoupon('PROMO10'));
  expect(app.cart().coupon).toBe('PROMO10');
  await app.dispatch(getCartPricesOptimization());
  expect(app.content()).not.toMatchObject({ type: 'comboDetected' });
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
  await after.dispatch(clearCurrentSelectedPromo());
  expect(after.cart().prices.items).toMatchObject([{ menuableId: 1203 }, { menuableId: 6102 }]);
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

test.each([
  ['alone are fetched, which costs nothing', [giftCard], 'in_store', 0],
  ['beside food go with it', [giftCard, cola], 'kz_delivery', 1500],
])('gift cards %s', async (_, lines, deliveryType, delivery) => {
  const app = await shopWith(lines);
  await waitFor(() => expect(app.getState().delivery).toMatchObject({ deliveryType }));
  expect(app.cart().prices).toMatchObject({ delivery, items: lines.map(({ name }) => ({ name })) });
});
