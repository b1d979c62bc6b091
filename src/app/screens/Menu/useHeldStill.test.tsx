import { authFetches } from '@state/auth/slice';
import { back, navigate } from '@state/nav/actions';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { sampleUser } from '../../../../test/samples';
import { useHeldStill } from './useHeldStill';

test('what comes late, not right after the menu, shows once that is pulled down or opened again', () => {
  const app = startApp('Menu');
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app}>{children}</Provider>;
  jest.useFakeTimers();
  const { result, rerender } = renderHook(
    ({ card, isRefreshing }: { card: string; isRefreshing?: boolean }) =>
      useHeldStill(card, isRefreshing ?? false),
    { wrapper, initialProps: { card: 'none' } },
  );
  jest.advanceTimersByTime(500);
  rerender({ card: 'points' });
  expect(result.current).toBe('points');
  jest.advanceTimersByTime(500);
  rerender({ card: 'last order' });
  expect(result.current).toBe('points');
  rerender({ card: 'last order', isRefreshing: true });
  rerender({ card: 'free delivery' });
  expect(result.current).toBe('last order');
  act(() => app.dispatch(navigate({ routeName: 'EditAddress' })));
  act(() => app.dispatch(back()));
  expect(result.current).toBe('free delivery');
  act(() => app.dispatch(authFetches.USER_INFO.success(sampleUser())));
  rerender({ card: 'Ana’s last order' });
  expect(result.current).toBe('Ana’s last order');
});
