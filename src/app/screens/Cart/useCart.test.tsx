import '../../loadTranslations';
import type { AppStore } from '@state/appStore';
import { cartActions } from '@state/cart/actions';
import { deliverySlice } from '@state/delivery/slice';
import { act, renderHook } from '@testing-library/react-native';
import { strings } from '@translations/stores';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { atTheCheckout, pass } from '../../../../test/checkout';
import { holdAnswers } from '../../../../test/holdAnswers';
import { sampleSchedule } from '../../../../test/samples';
import { startShopping } from '../../../../test/shopping';
import { useCart } from './useCart';

const { change } = answerFromBackend();

const withStore =
  (store: AppStore) =>
  ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

const cola = { menuableType: 'ComplementVariant', menuableId: 6102, name: 'Cola', quantity: 9 } as const;

describe('who confirms goes on, or has to choose a time', () => {
  const [past, future] = [sampleSchedule('2020-12-24T12:00Z'), sampleSchedule('2120-12-24T12:00Z')];

  test.each([
    ['delivery from a closed store', 'kz_delivery', { open: false }, null, false, 'EditAddress', undefined],
    [
      'delivery from one that has opened since',
      'kz_delivery',
      { open: false },
      null,
      true,
      'GuestInformation',
      undefined,
    ],
    [
      'delivery from there at a time',
      'kz_delivery',
      { open: false },
      future,
      false,
      'GuestInformation',
      undefined,
    ],
    [
      'delivery at a time that has passed',
      'kz_delivery',
      { open: false },
      past,
      false,
      'EditAddress',
      strings.TIME_IS_GONE(),
    ],
    [
      'delivery from a store that has closed since',
      'kz_delivery',
      { open: true },
      null,
      false,
      'EditAddress',
      undefined,
    ],
    ['delivery from an open store', 'kz_delivery', { open: true }, null, true, 'GuestInformation', undefined],
    [
      'pick-up where nobody hands out',
      'in_store',
      { pickUpOpen: false },
      null,
      false,
      'EditAddress',
      'La tienda está cerrada.',
    ],
  ] as const)('%s', async (_, deliveryType, hours, deliveryTime, isOpen, route, told) => {
    const app = await startShopping();
    const store = app.getState().delivery.selectedStore;
    if (!store) throw new Error('No store');
    const selectedStore = { ...store, ...hours };
    app.dispatch(deliverySlice.actions.CONFIRM_CHOICE({ deliveryType, selectedStore, deliveryTime }));
    await app.dispatch(cartActions.replaceCartItems([cola]));
    await change(`stores/${store.id}`, { delivery_open: isOpen, pick_up_open: isOpen });
    const { result } = renderHook(useCart, { wrapper: withStore(app) });
    await act(() => result.current.confirm());
    expect(app.route()).toBe(route);
    expect(app.message()).toBe(told);
  });
});

test('an order isn’t sent if the phone sleeps while a closed store is asked whether it has opened', async () => {
  const checkout = await atTheCheckout('cash');
  const store = checkout.store();
  if (!store) throw new Error('No store');
  const closed = { ...store, open: false, readAt: Date.now() };
  checkout.use(({ dispatch }) => dispatch(deliverySlice.actions.SET_STORE(closed)));
  const { result } = checkout.use(app => renderHook(useCart, { wrapper: withStore(app) }));
  const { held, arrive } = holdAnswers(/\/stores\/\d+/);
  await act(async () => {
    result.current.confirm();
    await pass(1);
    expect(held()).toBe(1);
    jest.setSystemTime(Date.now() + 3 * 3_600_000);
    arrive();
    await pass(30);
  });
  jest.useRealTimers();
  expect([checkout.orders(), checkout.told()]).toEqual([0, expect.stringMatching('no se envió')]);
});
