import { isVariant } from '@constants/products';
import { authService } from '@services/auth';
import { menuItemToCartItem } from '@services/cart/menuLines';
import { type CartLine, type GroupProduct, isOfferLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import { choicesOf, pickOf } from '@services/offer/steps';
import { waitFor } from '@testing-library/react-native';
import { answerFromBackend } from '../../../test/backend';
import { startAtMenu } from '../../../test/menu';
import { loadSharedTexts } from '../../../test/texts';
import { cartActions } from '../cart/actions';
import { modifyLine } from '../cart/modifyLine';
import { back, navigate, push } from '../nav/actions';
import { focusedPath } from '../nav/navigators';
import type { OfferToMake } from '../nav/params';
import { addCurrentStepItem, calculateOfferPrice, cleanCurrentStep, getOffer } from './build';
import { openOfferLine } from './open';
import { offerPriceSelector, stepsSelector } from './selectors';
import { addOfferToCart, replaceOfferFromCart } from './toCart';

const { backend, app: server } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  await authService.cleanLocalStorage();
});

const SNACKS = 35;

/** A customer who has chosen the cheapest or the most expensive product in each step of a combo without pizza. */
const withCombo = async (choice: 0 | -1) => {
  const app = await startAtMenu();
  await app.dispatch(getOffer({ offerId: SNACKS }));
  const steps = app.getState().offer.currentOffer?.groups ?? [];
  for (const step of steps) {
    const product = choicesOf(step, undefined).at(choice)?.versions.at(choice);
    if (product) await app.dispatch(addCurrentStepItem(pickOf(product)));
  }
  return { ...app, steps, price: () => offerPriceSelector(app.getState()) };
};

test('where no new price comes, the last one stays until it is asked for again', async () => {
  const { dispatch, getState, steps, price } = await withCombo(-1);
  const whole = price();
  const path = '/shopping_carts/prices';
  backend.faults.add('cl', { method: 'POST', path, answer: { status: 500 }, times: steps.length });
  for (const step of steps) await dispatch(cleanCurrentStep(step.id));
  expect([price(), getState().offer.priceError]).toEqual([whole, 'SERVER_ERROR']);
  await dispatch(calculateOfferPrice());
  expect([price(), getState().offer.priceError]).toEqual([getState().offer.currentOffer?.price, null]);
  expect(price()).toBeLessThan(whole);

  backend.faults.add('cl', { method: 'POST', path, answer: { status: 500 }, times: 1 });
  await dispatch(calculateOfferPrice());
  await dispatch(getOffer({ offerId: SNACKS }));
  expect(getState().offer.priceError).toBeNull();
});

test('who leaves a combo on the way finds it as it was, until it is bought', async () => {
  const { dispatch, getState, price } = await withCombo(-1);
  const picks = () => getState().offer.selectedOfferItems;
  const [chosen, whole] = [picks(), price()];
  await dispatch(getOffer({ offerId: SNACKS }));
  expect(picks()).toEqual(chosen);
  await waitFor(() => expect(price()).toBe(whole));
  await dispatch(addOfferToCart());
  await dispatch(getOffer({ offerId: SNACKS }));
  expect(picks()).toEqual({});
});

const sellOut = ({ menuableId, menuableType }: GroupProduct) =>
  server.request(
    `/control/data/${isVariant(menuableType) ? 'variants' : 'products'}/${menuableId}?country=cl`,
    {
      method: 'PATCH',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ available: false }),
    },
  );

type Combo = Awaited<ReturnType<typeof withCombo>>;

test.each<[string, boolean, (app: Combo) => unknown]>([
  ['opened again', false, ({ dispatch }) => dispatch(getOffer({ offerId: SNACKS }))],
  ['priced', true, ({ dispatch }) => dispatch(calculateOfferPrice())],
  ['put into the cart', true, ({ dispatch }) => dispatch(addOfferToCart())],
])('a product that has sold out by the time its combo is %s is chosen anew', async (_, isTold, act) => {
  const app = await withCombo(0);
  const { steps, getState } = app;
  const picks = () => steps.map(({ id }) => getState().offer.selectedOfferItems[id]);
  const [first, drink, last] = picks();
  if (!drink) throw new Error('The combo has no second product');
  await sellOut(drink);
  await act(app);
  await waitFor(() => expect(picks()).toEqual([first, undefined, last]));
  await waitFor(() => expect(getState().offer).toMatchObject({ priceLoading: false, priceError: null }));
  expect(app.message()).toEqual(isTold ? expect.stringMatching(`disponibles: ${drink.name}$`) : undefined);
  expect(getState().offer.currentOffer?.groups[1]).not.toEqual(steps[1]);
});

test('whoever is past the step of a product that has sold out is led back to it', async () => {
  const { dispatch, getState, steps } = await withCombo(0);
  const params = { offerId: SNACKS, title: 'Combo Picoteo' };
  dispatch(navigate({ routeName: 'MakeYourOfferStep', params }));
  for (const currentStep of [1, 2]) {
    dispatch(push({ routeName: 'MakeYourOfferStep', params: { ...params, currentStep } }));
  }
  const drink = getState().offer.selectedOfferItems[steps[1]?.id ?? 0];
  if (drink) await sellOut(drink);
  await dispatch(addOfferToCart());
  expect(focusedPath(getState().nav).at(-1)?.params).toMatchObject({ currentStep: 1 });
});

test('a step can be gone to once those before it are passed, and as long as it has its product', async () => {
  const { dispatch, getState, steps } = await withCombo(0);
  const active = () => stepsSelector(getState()).map(({ isActive }) => isActive);
  const seen = [];
  for (const step of steps) {
    await dispatch(cleanCurrentStep(step.id));
    seen.push(active());
  }
  expect(seen).toEqual([
    [true, true, true],
    [true, false, true],
    [true, false, false],
  ]);
});

test.each(['Menu', 'Cart', 'CheckOrder'] as const)(
  'a combo that is changed from %s takes its place in the cart, and the customer is back there',
  async routeName => {
    const { dispatch, getState, steps, route } = await withCombo(0);
    const combo = () => getState().cart.prices.items.find(isOfferLine);
    const [drink] = getState().menu.menuList.filter(({ variants }) => !variants);
    await dispatch(cartActions.addCartItem(menuItemToCartItem(drink as MenuEntry)));
    await dispatch(addOfferToCart());
    await dispatch(addOfferToCart());
    const line = combo();
    if (!line) throw new Error('The cart has no combo');
    dispatch(navigate({ routeName }));

    dispatch(openOfferLine(line));
    const opened = focusedPath(getState().nav).at(-1)?.params as Partial<OfferToMake> | undefined;
    if (!opened?.ofCart) throw new Error('It isn’t known which combo is changed');
    await waitFor(() => expect(getState().offer.currentOffer).not.toBeNull());
    const product = steps[2] && choicesOf(steps[2], undefined).at(-1)?.product;
    if (product) await dispatch(addCurrentStepItem(pickOf(product)));
    await dispatch(cartActions.removeAllCartItem(getState().cart.prices.items[0] as CartLine));
    await dispatch(replaceOfferFromCart(opened.ofCart));
    expect(combo()?.groupProducts.map(({ menuableId }) => menuableId)).toEqual([
      ...line.groupProducts.slice(0, 2).map(({ menuableId }) => menuableId),
      product?.menuableId,
    ]);
    expect([getState().cart.prices.quantity, route()]).toEqual([2, routeName]);
  },
);

test.each([
  ['goes on from an earlier step, too', back(), 'EditAddress'],
  ['stays where they have gone', navigate({ routeName: 'Cart' }), 'Cart'],
])('who doesn’t wait for a combo to be in the cart %s', async (_, step, shown) => {
  const { dispatch, route } = await withCombo(0);
  const params = { offerId: SNACKS, title: 'Combo Picoteo' };
  dispatch(navigate({ routeName: 'MakeYourOfferStep', params }));
  dispatch(push({ routeName: 'MakeYourOfferStep', params: { ...params, currentStep: 1 } }));
  const adding = dispatch(addOfferToCart());
  dispatch(step);
  expect(await adding).toBe(true);
  expect(route()).toBe(shown);
});

test.each(['the combo has been taken out', 'the customer has left the cart'])(
  'nothing opens to change a combo once %s',
  async what => {
    const { dispatch, getState, route } = await withCombo(0);
    await dispatch(addOfferToCart());
    dispatch(navigate({ routeName: 'Cart' }));
    const combo = getState().cart.prices.items.find(isOfferLine);
    if (!combo) throw new Error('The cart has no combo');
    const opening = dispatch(modifyLine(combo, jest.fn()));
    if (what.startsWith('the combo')) await dispatch(cartActions.removeAllCartItem(combo));
    else dispatch(navigate({ routeName: 'Menu' }));
    const left = route();
    await opening;
    expect(route()).toBe(left);
  },
);
