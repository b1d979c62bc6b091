import { authService } from '@services/auth';
import { answerFromBackend } from '../../../test/backend';
import { startAtMenu } from '../../../test/menu';
import { loadSharedTexts } from '../../../test/texts';
import { loyaltyActions } from '../loyalties/actions';
import { retryPrices, verifyCartItems } from './verifyCart';

const { app: server } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(() => authService.cleanLocalStorage());

test('what points no longer pay for, since they were spent on another device, can be taken out', async () => {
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
  await dispatch(retryPrices());
  expect(content().missingItems).toHaveLength(1);
});
