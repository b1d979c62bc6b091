/*
 * Plays whole purchases and account flows in the rendered app while the backend's answers are cut
 * down to what they must contain. Answers of the test backend pass through a second `fetch` mock,
 * which drops or reshapes fields before the app reads them. Each case then prepares the store,
 * opens a route and takes its steps in turn. A flow passes once its last step can be taken, so a
 * screen that breaks on a lacking field shows up as a step that is never found.
 */
import 'react-native-gesture-handler/jestSetup';
import './loadTranslations';
import { ConnectedDialog } from '@components/ConnectedDialog';
import { GestureRoot } from '@components/GestureRoot';
import type { RouteName } from '@constants/routes';
import { completeTransition, type Destination, navigate } from '@state/nav/actions';
import { resetToHome } from '@state/nav/resets';
import { settingsActions } from '@state/settings/actions';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../test/backend';
import { startShopping } from '../../test/shopping';
import { AppContainer } from './navigation/AppContainer';

// Jest lifts these mocks above the imports, so `AppContainer` already loads with them. `subscribe`
// returns an empty function that can serve to unsubscribe.
jest.mock('@platform/backButton', () => ({ backButton: { opened: () => {}, subscribe: () => () => {} } }));
jest.mock('@platform/qrReader', () => ({ camera: {} }));
jest.mock('@platform/signInBrowser', () => ({ signInBrowser: {} }));

const words = (text: string) => text.split(' ');

/** The fields that the records of the menu and of rewards always have. */
const sure: Readonly<Record<string, string[]>> = {
  prices: [
    ...words('id menuable_id menuable_type price price_currency menuable name category'),
    ...words('variants product_id size crust'),
  ],
  loyalties: words('id category menuable_id menuable_type points'),
};

/** The fields that any other record may lack. */
const unsure = words(
  'pictures food_type grouper loyalty_levels main_price upselling_variant app_url subscription_at',
);

/**
 * `JSON.stringify` calls this for every key at every depth, and a field for which it returns
 * `undefined` is left out.
 */
const least = (key: string, value: unknown) => {
  // ['bacon', 'olives'] becomes { bacon: true, olives: true }.
  if (key === 'ingredients_enabled') return Object.fromEntries((value as string[]).map(name => [name, true]));
  return unsure.includes(key) || (key === 'ingredients' && String(value) === '') ? undefined : value;
};

answerFromBackend();
/**
 * Must be read before the mock is replaced below: read later, it would be the new function, which
 * would then call itself endlessly.
 */
const answer = jest.mocked(globalThis.fetch).getMockImplementation() as typeof fetch;

jest.mocked(globalThis.fetch).mockImplementation(async (input, init) => {
  const response = await answer(input, init);
  // "/v1/users/sign_up" gives the call "users" and the part "sign_up"; without a second segment
  // the part is empty.
  const [, call, part] = /\/v1\/(\w+)\/?(\w*)/.exec(String(input)) ?? [];
  // A 204 has no body to parse, and `Response` refuses to be built with one for that status.
  if (!call || response.status === 204) return response;
  if (part === 'sign_up') return new Response('OK', response);
  const body = await response.json();
  // A list as the second argument keeps only the named fields, at every depth.
  return new Response(sure[call] ? JSON.stringify(body, sure[call]) : JSON.stringify(body, least), response);
});

/** Presses the element whose name begins like this, or fills a field: "Email=ana@mail.com". */
const take = (step: string) => {
  const [label = '', text] = step.split('=');
  if (text) return fireEvent.changeText(screen.getByLabelText(label), text);
  const name = new RegExp(`^${label}`);
  // The last match wins, so a tab is preferred to a button of the same name, and a later element
  // to an earlier one.
  const found = (['button', 'radio', 'checkbox', 'tab'] as const)
    .flatMap(role => screen.queryAllByRole(role, { name }))
    .at(-1);
  // Throwing here makes `waitFor` try again, as does the check below. The press comes after both,
  // so it happens once.
  if (!found) throw new Error(`There is no “${step}”`);
  expect(found).toBeEnabled();
  fireEvent.press(found);
};

const eva = 'Nombre=Eva Soto > Email=eva@mail.com > Teléfono=+56955557777';

test.each<[what: string, from: RouteName, steps: string]>([
  ['a pizza of one’s own', 'MakeYourPizza', 'Pepperoni > Agregar > Revisar'],
  ['two halves', 'PizzaBase', 'Siguiente > Pepperoni > Siguiente > Pepperoni > Finalizar > Revisar'],
  ['a combo', 'Menu', 'Combo Familiar > Pepperoni > Siguiente > Cola > Finalizar > Añadir > Revisar'],
  [
    'an order',
    'Menu',
    `Pepperoni > Agregar > Revisar > Continuar > No, gracias > Debes > Efectivo > Confirmar > ${eva} > CONTINUAR > Ir a mi pedido`,
  ],
  ['an account', 'SignUp', `${eva} > Contraseña=Clave123! > Crear Cuenta > Código=123456 > Perfil`],
  [
    'what points buy',
    'Login',
    'Email=ana@mail.com > Contraseña=Clave123! > Ingresar > Crusto Puntos > Canjear Cola > Revisar',
  ],
])(
  '%s can be had where answers tell no more than they must',
  async (_, routeName, steps) => {
    const app = await startShopping();
    await app.dispatch(settingsActions.getSettings());
    app.dispatch(resetToHome());
    app.dispatch(navigate({ routeName } as Destination));
    render(
      <GestureRoot>
        <Provider store={app}>
          <AppContainer />
          <ConnectedDialog />
        </Provider>
      </GestureRoot>,
    );
    for (const step of steps.split(' > ')) {
      act(() => {
        app.dispatch(completeTransition());
      });
      // The app ignores a second press that follows too soon.
      await act(() => new Promise(resolve => setTimeout(resolve, 500)));
      // An order is sent after nine seconds, because it can be undone until then.
      await waitFor(() => take(step), { timeout: 30_000 });
    }
  },
  90_000,
);
