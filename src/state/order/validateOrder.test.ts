import { authService } from '@services/auth';
import { menuItemToCartItem } from '@services/cart/menuLines';
import { waitFor } from '@testing-library/react-native';
import { setClock } from '@utils/clock';
import { answerFromBackend } from '../../../test/backend';
import { startAtMenu } from '../../../test/menu';
import { moveTo } from '../../../test/moving';
import { loadSharedTexts } from '../../../test/texts';
import { authActions } from '../auth/actions';
import { cartActions } from '../cart/actions';
import { keepCartPriced } from '../cart/keepCartPriced';
import { deliveryActions } from '../delivery/actions';
import { navigate } from '../nav/actions';
import { validateOrder } from './validateOrder';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  await authService.cleanLocalStorage();
});

test('a customer whom another device has signed out signs in at the checkout, and is back there with the cart', async () => {
  const app = await startAtMenu();
  await app.dispatch(moveTo(7, 'kz_delivery'));
  keepCartPriced(app);
  // Until the customer signs in again, the backend gives a visitor's prices.
  backend.scene('cl').world.directory.secret = 'another secret';
  const [dish] = app.getState().menu.menuList.filter(({ variants }) => !variants);
  if (!dish) throw new Error('Nothing is sold');
  await app.dispatch(cartActions.addCartItem(menuItemToCartItem(dish)));
  const ofVisitor = app.getState().cart.prices.total;
  app.dispatch(navigate({ routeName: 'Cart' }));
  const refusal = { status: 400, body: { __type: 'NotAuthorizedException' } };
  backend.faults.add('cl', { method: 'POST', path: '/directory/GetTokensFromRefreshToken', answer: refusal });
  setClock(() => new Date(Date.now() + 3_600_000));
  await app.dispatch(validateOrder());
  expect(app.route()).toBe('Login');
  await app.dispatch(authActions.login({ email: 'ana@mail.com', password: 'Clave123!' }));
  setClock();
  expect([app.route(), app.getState().cart.prices.items]).toEqual(['Cart', [expect.anything()]]);
  await waitFor(() => expect(app.getState().cart.prices.total).toBeLessThan(ofVisitor));
});

test('who has gone back from the question for an address is asked again', async () => {
  const app = await startAtMenu();
  await app.dispatch(deliveryActions.setGhostStore());
  const [dish] = app.getState().menu.menuList.filter(({ variants }) => !variants);
  if (!dish) throw new Error('Nothing is sold');
  await app.dispatch(cartActions.addCartItem(menuItemToCartItem(dish)));
  app.dispatch(navigate({ routeName: 'Cart' }));
  await app.dispatch(validateOrder());
  expect(app.route()).toBe('EditAddress');
});
