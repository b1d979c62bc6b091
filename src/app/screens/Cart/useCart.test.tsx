import '../../loadTranslations';
import { cartActions } from '@state/cart/actions';
import { deliverySlice } from '@state/delivery/slice';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startShopping } from '../../../../test/shopping';
import { useCart } from './useCart';

answerFromBackend();

const cola = { menuableType: 'ComplementVariant', menuableId: 6102, name: 'Cola', quantity: 9 } as const;

describe('who confirms is asked for a time', () => {
  test.each([
    ['delivery from a closed store', 'kz_delivery', { open: false }, null, 1],
    ['delivery from there at a time', 'kz_delivery', { open: false }, '2026-12-24T12:00-03:00', 0],
    ['delivery from an open store', 'kz_delivery', { open: true }, null, 0],
    ['pick-up where nobody hands out', 'in_store', { open: true, pickUpOpen: false }, null, 1],
  ] as const)('%s', async (_, deliveryType, hours, requestedTime, asked) => {
    const app = await startShopping();
    const store = app.getState().delivery.selectedStore;
    if (!store) throw new Error('No store');
    const selectedStore = { ...store, ...hours };
    app.dispatch(deliverySlice.actions.CONFIRM_CHOICE({ deliveryType, selectedStore, requestedTime }));
    await app.dispatch(cartActions.replaceCartItems([cola]));
    const wrapper = ({ children }: PropsWithChildren) => <Provider store={app}>{children}</Provider>;
    const onTimeMissing = jest.fn();
    const { result } = renderHook(() => useCart({ onTimeMissing }), { wrapper });
    await act(() => result.current.confirm());
    expect(onTimeMissing).toHaveBeenCalledTimes(asked);
  });
});
