/*
 * Renders the menu's cards against a real app store and checks what customers see and where a
 * press leads. Each test goes through show, which sets the remote flags, the user and the alcohol
 * hours before rendering, then returns the store so that the test can dispatch more and read the
 * route. Changes to the store after rendering are wrapped in act, so the card is up to date before
 * it is checked. The expected texts are Spanish, and the translations are imported first.
 */
import '../../../loadTranslations';
import { authFetches } from '@state/auth/slice';
import { cartFetches, cartSlice } from '@state/cart/slice';
import { settingsActions } from '@state/settings/actions';
import { settingsFetches } from '@state/settings/slice';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler, type ReactElement } from 'react';
import { Provider } from 'react-redux';
import { startApp } from '../../../../../test/app';
import {
  sampleCombo,
  sampleLine,
  sampleProduct,
  samplePromotion,
  sampleUser,
} from '../../../../../test/samples';
import { LongPricing } from './LongPricing';
import { MenuItemCard } from './MenuItemCard';
import { MenuOffer } from './MenuOffer';
import { OfferCartLine } from './OfferCartLine';
import { OrderBuilderOfferItem } from './OrderBuilderOfferItem';

/**
 * The number is also the index of silver in levelLooks, so SILVER + 1 is gold.
 */
const SILVER = 2;

/** To a customer of the silver level, unless it is said otherwise, where no alcohol is sold at any hour. */
const show = (
  card: ReactElement,
  { user = {}, showLoyalty = true, showRebranding = true, showOrderBuilder = true } = {},
) => {
  // The flags are spread over the existing remote values, so the others keep what startApp gave
  // them.
  const app = startApp('Menu');
  const before = app.getState().settings.remoteConfigValues;
  app.dispatch(
    settingsActions.setRemoteConfigValues({ ...before, showLoyalty, showRebranding, showOrderBuilder }),
  );
  app.dispatch(authFetches.USER_INFO.success(sampleUser({ loyaltyLevel: SILVER, ...user })));
  // Opening and closing at the same moment leaves no time of day for selling, so the tests don't
  // depend on the clock.
  const hours = { openingAlcoholTime: '24:00', closingAlcoholTime: '24:00' };
  app.dispatch(settingsFetches.GET_SETTINGS.success(hours as never));
  render(<Provider store={app}>{card}</Provider>);
  return app;
};

/**
 * getByRole throws unless there is exactly one button, so this also checks that the card has no
 * second one.
 */
const button = () => screen.getByRole('button');

test.each([
  ['a customer', {}, true],
  ['a guest', { user: { externalId: 'guest-7' } }, false],
  ['a customer where there is no programme', { showLoyalty: false }, false],
])('%s sees how many times over a product earns points, or not: %j', (_, circumstances, isShown) => {
  show(<MenuItemCard entry={sampleProduct({ menuable: { loyaltyMultiplier: 1.5 } })} />, circumstances);
  expect(screen.queryByText('X1.5') !== null).toBe(isShown);
});

test('a card counts what is paid for, not what was had for points', () => {
  const app = show(<MenuItemCard entry={sampleProduct()} />);
  // Two paid pieces and one had for points: the label must say 2, not 3.
  const items = [sampleLine({ quantity: 2 }), sampleLine({ withLoyalty: true })];
  act(() => app.dispatch(cartSlice.actions.GET_STORED_CART({ prices: { items, total: 0 } })));
  expect(screen.getByRole('button', { name: /, 2 en el carrito,/ })).toBeTruthy();
});

test.each([
  ['tells when alcohol is sold', true],
  ['tells nothing of it in the older look', false],
])('a card %s, and sells none before', (_, showRebranding) => {
  const app = show(<MenuItemCard entry={sampleProduct({ menuable: { isAlcohol: true } })} />, {
    showRebranding,
  });
  expect(screen.queryByText(/^Disponible entre 24:00/) !== null).toBe(showRebranding);
  // The navigation state is taken before the press and must be unchanged after it; pricesLoading
  // still false shows that nothing was put into the cart either.
  const { nav } = app.getState();
  fireEvent.press(button());
  expect(app.getState()).toMatchObject({ nav, cart: { pricesLoading: false } });
});

test.each([
  [SILVER, null],
  [SILVER + 1, 'EXCLUSIVO NIVEL ORO'],
])('an offer for level %i tells a silver customer: %s', (level, told) => {
  // The customer's own level lets the press through to the order builder, while one level higher
  // shows the notice and stays on the menu.
  const offer = samplePromotion({ loyaltyLevels: [{ id: level, name: '', level }] });
  const app = show(<OrderBuilderOfferItem offer={offer} />);
  expect(screen.queryByText(/^EXCLUSIVO/)?.props.children ?? null).toBe(told);
  fireEvent.press(button());
  expect(app.route()).toBe(told ? 'Menu' : 'OrderBuilder');
});

test.each([
  [false, ['$ 13.990', '$ 1.500', '$ 15.490']],
  [true, ['$ 15.490']],
])(
  'a combo in the cart tells what adds to its price, unless its offer is a classic one',
  (isClassic, told) => {
    // The pizza's total is 1,500 above its subtotal (14,490 - 12,990), and the offer's 13,990 plus
    // that makes the combo's 15,490. The classic look shows just this last sum.
    const pizza = { menuableId: 1, menuableType: 'PizzaVariant', size: 'family', crust: 'traditional' };
    const line = sampleCombo({
      minPrice: 13_990,
      total: 15_490,
      groupProducts: [{ ...pizza, name: 'Pepperoni', offerGroupId: 1, subtotal: 12_990, total: 14_490 }],
    });
    show(<OfferCartLine line={line} isClassic={isClassic} />);
    screen.getByText('Familiar, tradicional');
    // The prices are compared in the order in which they are drawn, so moving them in the card
    // breaks this test.
    expect(screen.getAllByText(/^\$/).map(({ props }) => props.children)).toEqual(told);
    expect(screen.queryByRole('button', { name: /^Personalizar/ }) === null).toBe(isClassic);
  },
);

test.each([
  ['a classic offer', false, {}, true],
  ['an offer for a level', true, { loyaltyLevels: [{ id: SILVER, name: '', level: SILVER }] }, true],
  ['any other offer', true, {}, false],
])('%s is followed by its combos in the cart, or not', (_, showOrderBuilder, more, isFollowed) => {
  // The combos refer to a variant's id, not to the offer's own. Of the three cart lines only the
  // combo with offerId 8 belongs here: 9 is another offer, and the first is no combo. One delete
  // button therefore means one matching combo.
  const offer = samplePromotion({ id: 7, variants: [{ id: 8 }] as never, ...more });
  const app = show(<MenuOffer offer={offer} />, { showOrderBuilder });
  const items = [sampleLine(), sampleCombo({ offerId: 8 }), sampleCombo({ offerId: 9 })];
  act(() => app.dispatch(cartSlice.actions.GET_STORED_CART({ prices: { items, total: 0 } })));
  expect(screen.queryAllByRole('button', { name: /^Eliminar/ })).toHaveLength(isFollowed ? 1 : 0);
});

// The start of pricing must not draw the card, yet a press must already be ignored. After a second
// the button is visibly disabled, and once pricing has settled a press opens the product.
test('while the cart is priced a card sells nothing, and is drawn anew only when that takes long', () => {
  jest.useFakeTimers();
  const onRender = jest.fn();
  const app = show(
    <LongPricing>
      <Profiler id="card" onRender={onRender}>
        <MenuItemCard entry={sampleProduct({ menuableType: 'Pizza' })} />
      </Profiler>
    </LongPricing>,
  );
  // Forgets the first drawing, so that only those caused by pricing are counted.
  onRender.mockClear();
  act(() => app.dispatch(cartFetches.UPDATE_CART_PRICES.start()));
  fireEvent.press(button());
  expect(app.route()).toBe('Menu');
  expect(onRender).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1000));
  expect(button()).toBeDisabled();
  act(() => app.dispatch(cartFetches.UPDATE_CART_PRICES.settled()));
  fireEvent.press(button());
  expect(app.route()).toBe('Modal');
  jest.useRealTimers();
});
