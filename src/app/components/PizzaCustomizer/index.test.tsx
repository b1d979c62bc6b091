/*
 * Tests the sheets for whole and half pizzas on a real store, with answers from a test backend.
 * Each test calls atTheMenu first, adds a fault to the backend where it needs one, and renders a
 * sheet with `show`. It then presses options by role and name, and waits for the texts that follow
 * from them.
 */
import '../../loadTranslations';
import { HalfPizzaCustomizer } from '@components/HalfPizzaCustomizer';
import { PizzaCustomizer } from '@components/PizzaCustomizer';
import type { NewProductLine } from '@services/models/cart';
import { completeTransition } from '@state/nav/actions';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startAtMenu } from '../../../../test/menu';

const { backend } = answerFromBackend();
/**
 * With initial metrics the provider renders its children at once; without them it waits for a
 * native measurement.
 */
const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const onSubmit = jest.fn<void, [NewProductLine]>();

const atTheMenu = async () => {
  const app = await startAtMenu();
  app.dispatch(completeTransition());
  // Throws with the pizza's name, so that a change in the menu data isn't mistaken for a fault of
  // the sheet.
  const entryOf = (name: string) => {
    const entry = app.getState().menu.menuList.find(({ menuable }) => menuable.name === name);
    if (!entry) throw new Error(`No ${name} any more`);
    return entry;
  };
  const show = (sheet: ReactElement) =>
    render(
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <Provider store={app}>{sheet}</Provider>
      </SafeAreaProvider>,
    );
  return { ...app, entryOf, show };
};

/**
 * Waits for the option, because the sheet shows a loader until its pizza is there. The patterns
 * are anchored only at the start, so a price after the name doesn't matter.
 */
const choose = async (role: 'radio' | 'checkbox', name: RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));
const button = (name: string) => screen.getByRole('button', { name });

test('a size shows its price at once, but needs a crust before it is bought', async () => {
  const app = await atTheMenu();
  app.show(<PizzaCustomizer entry={app.entryOf('Infierno')} buttonTitle="Agregar" onSubmit={onSubmit} />);
  await screen.findByText('$ 10.490');
  await choose('radio', /^Mediana/);
  await screen.findByText('$ 7.490');
  // No crust is chosen yet, so this press must not submit. The single call expected at the end
  // covers both presses.
  fireEvent.press(button('Agregar'));
  await choose('radio', /^Delgada/);
  await screen.findByText('$ 7.990');
  fireEvent.press(button('Agregar'));
  expect(onSubmit.mock.calls).toEqual([[expect.objectContaining({ size: 'medium', crust: 'thin' })]]);
});

test('the button waits for the first price before it can be pressed, and not after that', async () => {
  const app = await atTheMenu();
  // Delays just the first price by 300 ms, so the options are on the screen while the price is
  // still pending.
  backend.faults.add('cl', { method: 'POST', path: '/shopping_carts/prices', times: 1, delay_ms: 300 });
  app.show(<PizzaCustomizer entry={app.entryOf('Infierno')} buttonTitle="Agregar" onSubmit={onSubmit} />);
  await screen.findByRole('radio', { name: /^Mediana/ });
  expect(button('Agregar')).toBeDisabled();
  await screen.findByText('$ 10.490');
  expect(button('Agregar')).toBeEnabled();
});

test('ingredients that haven’t come with the menu come with the pizza', async () => {
  // Only the first request fails. The catalogue is therefore empty at the menu, and has to be
  // filled when the pizza is loaded.
  backend.faults.add('cl', { method: 'GET', path: '/ingredients', times: 1, answer: { status: 500 } });
  const app = await atTheMenu();
  expect(app.getState().pizza.ingredients).toEqual([]);
  app.show(<PizzaCustomizer entry={app.entryOf('Arma tu pizza')} buttonTitle="" onSubmit={onSubmit} />);
  await choose('checkbox', /^Pepperoni/);
  expect(screen.getByRole('radio', { name: /^Tomate/ })).toBeChecked();
});

test('a half is offered neither what goes on whole pizzas only, nor the free ingredients of one’s own', async () => {
  const app = await atTheMenu();
  const { unmount } = app.show(
    <PizzaCustomizer entry={app.entryOf('Infierno')} buttonTitle="" showIngredients onSubmit={onSubmit} />,
  );
  // Shows that this cheese is offered on a whole pizza; otherwise its absence from the half below
  // would prove nothing.
  await choose('checkbox', /^Queso azul/);
  expect(screen.getByRole('checkbox', { name: /^Queso azul/ })).toBeChecked();
  // The first sheet has to go, or the queries for absent texts could find its toppings.
  unmount();

  app.show(<HalfPizzaCustomizer onSubmit={onSubmit} />);
  await screen.findByText('$ 13.990');
  fireEvent.press(button('Siguiente paso'));
  await choose('checkbox', /^Pollo/);
  expect(screen.queryByText(/^Quesos? (azul|especiales)/i)).toBeNull();
  expect(screen.queryByText(/van por nosotros/)).toBeNull();
});
