import { cartActions } from '@state/cart/actions';
import { priceAnew } from '@state/cart/pricing';
import type { Thunk } from '@state/core/actions';
import { completeTransition, navigate } from '@state/nav/actions';
import { navigationHandle } from '@state/nav/handle';
import { getCurrentRouteName } from '@state/nav/selectors';
import { settingsActions } from '@state/settings/actions';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startShopping } from '../../../../test/shopping';
import { useDynamicPrices } from './useDynamicPrices';

const { requests } = answerFromBackend();

const cola = { menuableType: 'ComplementVariant', menuableId: 6102, name: 'Cola', quantity: 1 } as const;

test('a better price is looked for once the checkout rests, and once for the same lines', async () => {
  const app = await startShopping();
  const { remoteConfigValues } = app.getState().settings;
  app.dispatch(settingsActions.setRemoteConfigValues({ ...remoteConfigValues, dynamicPrices: true }));
  await app.dispatch(cartActions.replaceCartItems([cola]));

  const isFocused = () => getCurrentRouteName(app.getState().nav) === 'Cart';
  const navigation = navigationHandle(
    { key: 'cart', name: 'Cart' },
    { isFocused, addListener: () => () => undefined },
  );
  const open = (routeName: 'Cart' | 'ModalPaymentMethods') =>
    act(async () => {
      app.dispatch(navigate({ routeName }));
    });
  const rest = () =>
    act(async () => {
      app.dispatch(completeTransition());
    });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app}>{children}</Provider>;
  renderHook(() => useDynamicPrices({ navigation }), { wrapper });
  const searches = () => requests.filter(({ url }) => url.includes('cart_prices_optimizer')).length;
  const searchesAfter = async (change: Thunk<unknown>) => {
    await act(async () => app.dispatch(change));
    await open('ModalPaymentMethods');
    await open('Cart');
    await rest();
    return searches();
  };

  await open('Cart');
  expect(searches()).toBe(0);
  await rest();
  expect(searches()).toBe(1);
  expect(await searchesAfter(priceAnew({ code: 'PROMO10' }))).toBe(1);
  expect(await searchesAfter(priceAnew({ code: null }))).toBe(1);
  expect(await searchesAfter(cartActions.addCartItem(cola))).toBe(2);
});
