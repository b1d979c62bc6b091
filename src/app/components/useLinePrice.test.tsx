import { type Pricing, useLinePrice } from '@components/useLinePrice';
import { menuSlice } from '@state/menu/slice';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { sampleLine } from '../../../test/samples';
import { createTestStore } from '../../../test/store';

const store = createTestStore();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test('a price that fails leaves the last one, can be asked for again, and is renewed with the menu', async () => {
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
  const serving = { storeId: 7, type: 'kz_delivery', readAt: 1 } as const;
  act(() => store.dispatch(menuSlice.actions.SET_SERVING(serving)));
  await waitFor(() => expect(result.current).toMatchObject({ amount: 8490, hasFailed: false }));
});
