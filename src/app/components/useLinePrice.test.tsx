import { type Pricing, priceAlone, useLinePrice } from '@components/useLinePrice';
import { menuSlice } from '@state/menu/slice';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../test/backend';
import { sampleLine } from '../../../test/samples';
import { startShopping } from '../../../test/shopping';
import { createTestStore } from '../../../test/store';
import { loadSharedTexts } from '../../../test/texts';

const { backend, requests } = answerFromBackend();

beforeAll(loadSharedTexts);

const store = createTestStore();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a price that fails leaves the last one, can be asked for again, and is renewed after hours', async () => {
  const answers = [7490, null, 7990, 8490];
  const pricing: Pricing = () => async () => answers.shift() ?? null;
  const { result, rerender } = renderHook(
    ({ menuableId }: { menuableId: number }) => useLinePrice(sampleLine({ menuableId }), pricing),
    { initialProps: { menuableId: 1 }, wrapper },
  );
  expect(result.current.amount).toBeUndefined();
  await waitFor(() => expect(result.current).toMatchObject({ amount: 7490, hasFailed: false }));
  rerender({ menuableId: 2 });
  await waitFor(() => expect(result.current).toMatchObject({ amount: 7490, hasFailed: true }));
  act(() => result.current.retry());
  await waitFor(() => expect(result.current).toMatchObject({ amount: 7990, hasFailed: false }));
  act(() => store.dispatch(menuSlice.actions.COUNT_RENEWAL()));
  await waitFor(() => expect(result.current).toMatchObject({ amount: 8490, hasFailed: false }));
});

test('a price that is refused reloads the menu once, and isn’t asked for again by itself', async () => {
  const app = await startShopping();
  const refusal = { status: 422, body: { code: '1011', description: 'UNPROCESSABLE_ITEMS' } };
  backend.faults.add('cl', { method: 'POST', path: '/shopping_carts/prices', times: 3, answer: refusal });
  const before = requests.length;
  const { result } = renderHook(() => useLinePrice(sampleLine(), priceAlone), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={app}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  const asked = requests.slice(before).map(({ url }) => new URL(url).pathname.replace('/cl/api/v1', ''));
  expect(asked.filter(path => path === '/shopping_carts/prices')).toHaveLength(1);
});
