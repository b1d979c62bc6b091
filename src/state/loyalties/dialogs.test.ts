/*
 * Presses the account buttons of the points dialog in a running app, and checks which screen opens
 * and that the cart keeps its line.
 */
import { startApp } from '../../../test/app';
import { sampleLine } from '../../../test/samples';
import { loadSharedTexts } from '../../../test/texts';
import { cartFetches } from '../cart/slice';
import { dialogActions } from '../dialog/actions';
import { crustoPointsGuest } from './dialogs';

beforeAll(loadSharedTexts);

test.each([
  ['onLogIn', 'Login'],
  ['onSignIn', 'SignUp'],
] as const)('%s leads to %s, with the cart as it is', async (button, route) => {
  const app = startApp('Points');
  app.dispatch(cartFetches.UPDATE_CART_PRICES.success({ items: [sampleLine()], total: 4990 }));
  app.dispatch(dialogActions.showDialog(crustoPointsGuest()));
  app.answer(button);
  expect(app.route()).toBe(route);
  // Lets pending promises settle first, so that a cart emptied by a late asynchronous step would
  // be noticed too.
  await new Promise(setImmediate);
  expect(app.getState().cart.prices.items).toHaveLength(1);
});
