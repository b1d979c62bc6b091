import type { OrderLine } from '@services/models/order';
import { waitFor } from '@testing-library/react-native';
import { answerFromBackend } from '../../../test/backend';
import { startShopping } from '../../../test/shopping';
import { loadSharedTexts } from '../../../test/texts';
import { repeatOrder } from './repeatOrder';

answerFromBackend();

beforeAll(loadSharedTexts);

const cola: OrderLine = {
  menuableType: 'ComplementVariant',
  menuableId: 6102,
  name: 'Cola',
  quantity: 1,
  total: 1990,
};

test('a product that points and money paid for is one line when it is ordered again', async () => {
  const app = await startShopping();
  app.dispatch(repeatOrder([{ ...cola, total: 0, pointsSpent: 300 }, cola]));
  await waitFor(() => expect(app.cart().prices.items).toMatchObject([{ menuableId: 6102, quantity: 2 }]));
});
