import { authService } from '@services/auth';
import { cartService } from '@services/cart';
import type { MenuEntry } from '@services/models/menu';
import { buildPizzaForCart } from '@services/pizza/pizzaLine';
import { answerFromBackend } from '../../../test/backend';
import { startAtMenu } from '../../../test/menu';
import { loadSharedTexts } from '../../../test/texts';
import { cartOfOne } from '../cart/cartOfOne';
import { loyaltyActions } from '../loyalties/actions';
import { composePizza } from './compose';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  await authService.cleanLocalStorage();
});

test('a pizza says for each size and crust what the customer’s level leaves to pay', async () => {
  const { dispatch, getState } = await startAtMenu();
  await dispatch(loyaltyActions.getLoyaltyLevels());
  const entry = getState().menu.menuList.find(({ menuable }) => menuable.name === 'Del Mar') as MenuEntry;
  const pizza = await dispatch(composePizza(entry));
  if (!pizza) throw new Error('It isn’t sold any more');
  const charged = pizza.variants.map(async version => {
    const line = buildPizzaForCart({ ...pizza, ...version });
    const cart = line && cartOfOne(getState(), line);
    const answer = cart && (await cartService.getCartPrices(cart));
    return answer?.ok && answer.data.subtotal;
  });
  expect(pizza.variants.map(({ price }) => price)).toEqual(await Promise.all(charged));
  const listed = entry.variants?.map(({ price }) => price) ?? [];
  expect(pizza.variants[0]?.price).toBeLessThan(Math.min(...listed));
});
