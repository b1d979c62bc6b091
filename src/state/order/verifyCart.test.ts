import { authService } from '@services/auth';
import { answerFromBackend } from '../../../test/backend';
import { startAtMenu } from '../../../test/menu';
import { loadSharedTexts } from '../../../test/texts';
import { cartActions } from '../cart/actions';
import { loyaltyActions } from '../loyalties/actions';
import { retryPrices, verifyCartItems } from './verifyCart';

const { app: server, backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  await authService.cleanLocalStorage();
});

const beer = { menuableType: 'Complement', menuableId: 62, name: 'Cerveza', quantity: 1 };

test.each([
  ['at the checkout', retryPrices],
  ['by whoever adds something', () => cartActions.addCartItem(beer)],
])('what points no longer pay for, since they were spent elsewhere, can be taken out %s', async (_, act) => {
  const { dispatch, getState, content } = await startAtMenu();
  await dispatch(loyaltyActions.getLoyalties());
  const [reward] = getState().loyalties.loyalties;
  if (reward) await dispatch(loyaltyActions.redeemLoyalty(reward));
  expect(getState().cart.prices.items).toHaveLength(1);
  expect(await dispatch(verifyCartItems())).toBe(true);

  await server.request(`/control/data/users/${getState().auth.currentUser?.id}`, {
    method: 'PATCH',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ total_points: 0 }),
  });
  await dispatch<Promise<unknown>>(act());
  expect(content().missingItems).toHaveLength(1);
});
