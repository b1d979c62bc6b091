import { NavigationContext } from '@components/NavigationContext';
import type { Failure } from '@services/http/response';
import { orderService } from '@services/orders';
import { normalizeOrder } from '@services/orders/normalize';
import { authActions } from '@state/auth/actions';
import { navigationHandle } from '@state/nav/handle';
import { orderSlice } from '@state/order/slice';
import { act, render, screen } from '@testing-library/react-native';
import type { OrderRecord } from '@wire/orders';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend } from '../../../../test/backend';
import '../../loadTranslations';
import { ActiveOrders } from '.';

answerFromBackend();

const PATIENCE = 20_000;

test('orders that can’t be had are never told as none', async () => {
  const app = startApp();
  await app.dispatch(authActions.login({ email: 'ana@mail.com', password: 'Clave123!' }));
  jest.useFakeTimers();
  AppState.currentState = 'active';
  const timeout: Failure = { ok: false, problem: 'TIMEOUT_ERROR' };
  jest
    .spyOn(orderService, 'getActiveOrders')
    .mockImplementation(() => new Promise(answer => setTimeout(() => answer(timeout), PATIENCE)));
  const navigation = navigationHandle(
    { key: 'orders', name: 'ActiveOrders' },
    { isFocused: () => true, addListener: () => () => undefined },
  );
  render(
    <Provider store={app}>
      <ActiveOrders navigation={navigation} />
    </Provider>,
  );
  for (let seconds = 0; seconds < 60; seconds += 5) {
    expect(screen.queryByText('No tienes pedidos actuales')).toBeNull();
    await act(() => jest.advanceTimersByTimeAsync(5000));
  }
  expect(screen.getByText('¡Lo sentimos! Ha ocurrido un error')).toBeTruthy();
});

test('a cancelled order is told until the customer has seen it for a while', async () => {
  const app = startApp();
  app.dispatch(orderSlice.actions.SET_CANCELED_ORDER(normalizeOrder({ id: 9001 } as OrderRecord)));
  jest.useFakeTimers();
  let isFocused = false;
  const listeners = new Set<() => void>();
  const navigation = navigationHandle(
    { key: 'orders', name: 'ActiveOrders' },
    {
      isFocused: () => isFocused,
      addListener: (_, listener) => {
        listeners.add(listener as () => void);
        return () => listeners.delete(listener as () => void);
      },
    },
  );
  render(
    <Provider store={app}>
      <NavigationContext value={navigation}>
        <ActiveOrders navigation={navigation} />
      </NavigationContext>
    </Provider>,
  );
  const isShownAfterAMinute = async () => {
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    return screen.queryByText('Tu pedido fue cancelado') !== null;
  };
  expect(await isShownAfterAMinute()).toBe(true);
  isFocused = true;
  act(() => {
    for (const listener of listeners) listener();
  });
  expect(await isShownAfterAMinute()).toBe(false);
});
