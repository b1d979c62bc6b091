import '../../loadTranslations';
import type { OfferLine } from '@services/models/cart';
import { choicesOf, type Offer, pickOf } from '@services/offer/steps';
import { completeTransition } from '@state/nav/actions';
import { navigationHandle } from '@state/nav/handle';
import type { OfferOfCart } from '@state/nav/params';
import { addCurrentStepItem, cleanCurrentStep, getOffer } from '@state/offer/build';
import { offerFetches } from '@state/offer/slice';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startAtMenu } from '../../../../test/menu';
import { OrderBuilder } from '.';

answerFromBackend();
const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

const FAMILY = 30;

/** Shows the builder with a family combo whose pizza has been chosen. The combo is new, or from the cart. */
const showBuilder = async (ofCart?: OfferOfCart) => {
  const app = await startAtMenu();
  app.dispatch(completeTransition());
  await app.dispatch(getOffer({ offerId: FAMILY, ofCart }));
  const pizzas = app.getState().offer.currentOffer?.groups[0];
  const [pizza] = pizzas ? choicesOf(pizzas, undefined) : [];
  if (pizza) await app.dispatch(addCurrentStepItem(pickOf(pizza.product)));
  const navigation = navigationHandle(
    { key: 'builder', name: 'OrderBuilder', params: { offerId: FAMILY } },
    { isFocused: () => true, addListener: () => () => undefined },
  );
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <Provider store={app}>
        <OrderBuilder navigation={navigation} />
      </Provider>
    </SafeAreaProvider>,
  );
  return app;
};

test('a quick second press on what has led to a step takes nothing there', async () => {
  const app = await showBuilder();
  const picks = () => Object.keys(app.getState().offer.selectedOfferItems).length;
  const pressDrink = () => fireEvent.press(screen.getByRole('radio', { name: /Limonada/ }));

  fireEvent.press(screen.getByRole('button', { name: /Continuar/ }));
  pressDrink();
  expect(picks()).toBe(1);
  await act(() => new Promise(resolve => setTimeout(resolve, 500)));
  await act(async () => pressDrink());
  expect(picks()).toBe(2);
});

test('who changes two combos of a kind reads what both cost', async () => {
  const line: Partial<OfferLine> = { offerId: FAMILY, quantity: 2, groupProducts: [] };
  await showBuilder({ line: line as OfferLine });
  await screen.findByText('$ 27.980');
});

test.each([
  ['whoever is at a step that no longer exists', 1, false],
  ['whoever lacks a product of an earlier step', 3, true],
])('%s is led back to the pizza when the combo is loaded anew', async (_, steps, lacksPizza) => {
  const { dispatch, getState } = await showBuilder();
  fireEvent.press(screen.getByRole('button', { name: /Continuar/ }));
  await screen.findByText('Elige tu bebida');
  const offer = getState().offer.currentOffer as Offer;
  if (lacksPizza) await act(() => dispatch(cleanCurrentStep(offer.groups[0]?.id ?? 0)));
  act(() => {
    dispatch(offerFetches.GET_OFFER_BY_ID.success({ ...offer, groups: offer.groups.slice(0, steps) }));
  });
  await screen.findByText('Elige tu pizza');
});

test('the step of a chosen product opens although an earlier one lacks its product', async () => {
  const { dispatch, getState } = await showBuilder();
  const [pizzas, drinks] = getState().offer.currentOffer?.groups ?? [];
  const [drink] = drinks ? choicesOf(drinks, undefined) : [];
  if (drink) await act(() => dispatch(addCurrentStepItem(pickOf(drink.product))));
  await act(() => dispatch(cleanCurrentStep(pizzas?.id ?? 0)));
  fireEvent.press(screen.getByRole('tab', { name: /Bebida/ }));
  await screen.findByText('Elige tu bebida');
});
