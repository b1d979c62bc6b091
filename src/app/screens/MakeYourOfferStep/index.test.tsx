/*
 * Renders single steps of an offer against a real store and simulated backend answers, then
 * compares the picks in the store with the state of the button that leads on. `showStep` prepares
 * the store before it renders, because a step may choose its first product as soon as it mounts.
 * The cases cover automatic choices, optional products and pizzas, and a menu without sauces.
 */
import '../../loadTranslations';
import { menuFetches } from '@state/menu/slice';
import { completeTransition } from '@state/nav/actions';
import { navigationHandle } from '@state/nav/handle';
import { getOffer } from '@state/offer/build';
import { offerFetches } from '@state/offer/slice';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startAtMenu } from '../../../../test/menu';
import { MakeYourOfferStep } from '.';

answerFromBackend();
const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

const FAMILY = 30;
const WITH_BEER = 33;

/**
 * Loads the offer and opens it at `currentStep`, counted from 0. With `isOptional`, the loaded
 * offer is stored again with all its steps optional, which has to happen before rendering, or the
 * mandatory step would already have picked something. The result is the store with `chosen` added,
 * which reads the current picks as pairs of product and sauce names.
 */
const showStep = async (offerId: number, currentStep: number, isOptional = false) => {
  const app = await startAtMenu();
  app.dispatch(completeTransition());
  await app.dispatch(getOffer({ offerId }));
  const offer = app.getState().offer.currentOffer;
  if (offer && isOptional) {
    const groups = offer.groups.map(step => ({ ...step, optionalStep: true }));
    app.dispatch(offerFetches.GET_OFFER_BY_ID.success({ ...offer, groups }));
  }
  // The handle stands for a screen that is always focused; its listeners are never called, and
  // unsubscribing does nothing.
  const navigation = navigationHandle(
    { key: 'step', name: 'MakeYourOfferStep', params: { offerId, currentStep } },
    { isFocused: () => true, addListener: () => () => undefined },
  );
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <Provider store={app}>
        <MakeYourOfferStep navigation={navigation} />
      </Provider>
    </SafeAreaProvider>,
  );
  const chosen = () =>
    Object.values(app.getState().offer.selectedOfferItems).map(item => [item?.name, item?.side?.name]);
  return { ...app, chosen };
};

const press = (role: 'radio' | 'checkbox', name: RegExp) => fireEvent.press(screen.getByRole(role, { name }));
/**
 * The button's name depends on the step: the last one of a new offer has "Finalizar", the others
 * "Siguiente".
 */
const isOff = (name: RegExp) => screen.getByRole('button', { name }).props.accessibilityState?.disabled;

test('the first product of a step is chosen beforehand, but for alcohol', async () => {
  const { chosen } = await showStep(FAMILY, 1);
  expect(chosen()).toEqual([['Cola', undefined]]);
  // The first app is removed before the second is rendered, so that just one step is mounted at a
  // time.
  screen.unmount();
  expect((await showStep(WITH_BEER, 1)).chosen()).toEqual([]);
});

test('nobody pays for an optional product without having chosen it, with its sauce', async () => {
  const { chosen } = await showStep(FAMILY, 2);
  const canGoOn = () => waitFor(() => expect(isOff(/Finalizar/)).toBe(false));
  await canGoOn();
  expect(chosen()).toEqual([]);
  press('checkbox', /Alitas/);
  // The wings are picked but still lack a sauce, so the step that could be left when empty is now
  // blocked.
  await waitFor(() => expect(isOff(/Finalizar/)).toBe(true));
  press('radio', /Ranch/);
  await canGoOn();
  expect(chosen()).toEqual([['Alitas', 'Ranch']]);
  // Pressing the chosen product again clears the whole pick, so the sauce goes with it.
  press('checkbox', /Alitas/);
  expect(chosen()).toEqual([]);
});

test('an optional pizza is made only for who has chosen it, and is given back', async () => {
  const { chosen } = await showStep(FAMILY, 0, true);
  await waitFor(() => expect(isOff(/Siguiente/)).toBe(false));
  expect(chosen()).toEqual([]);
  press('checkbox', /^Del Mar/);
  // The toppings appear only once the pizza is composed, so this waits for the maker and not just
  // for the pick.
  await screen.findByText('Carnes');
  expect(chosen()).toEqual([['Del Mar', undefined]]);
  press('checkbox', /^Del Mar/);
  await waitFor(() => expect(isOff(/Siguiente/)).toBe(false));
  expect(chosen()).toEqual([]);
});

test('a product is had without a sauce where the store has none', async () => {
  const { chosen, dispatch, getState } = await showStep(FAMILY, 2);
  const { menuList } = getState().menu;
  // The menu is replaced while the step is mounted, hence `act`. The wings still belong to the
  // offer, but no sauce is left for them, so they alone complete the step.
  act(() => {
    dispatch(
      menuFetches.GET_MENU_BY_MENU_ID.success(
        menuList.filter(({ menuable }) => menuable.category !== 'sauce'),
      ),
    );
  });
  press('checkbox', /Alitas/);
  await waitFor(() => expect(isOff(/Finalizar/)).toBe(false));
  expect(chosen()).toEqual([['Alitas', undefined]]);
});
