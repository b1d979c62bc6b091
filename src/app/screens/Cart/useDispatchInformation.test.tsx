import '../../loadTranslations';
import { cartActions } from '@state/cart/actions';
import { deliverySlice } from '@state/delivery/slice';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startShopping } from '../../../../test/shopping';
import { useDispatchInformation } from './useDispatchInformation';

answerFromBackend();

test('a closed store promises nothing in some minutes', async () => {
  const app = await startShopping();
  await app.dispatch(
    cartActions.replaceCartItems([
      { menuableType: 'ComplementVariant', menuableId: 6102, name: 'Cola', quantity: 1 },
    ]),
  );
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={app}>{children}</Provider>;
  const { result } = renderHook(useDispatchInformation, { wrapper });
  const { selectedStore } = app.getState().delivery;
  const setOpen = (open: boolean) =>
    act(
      () =>
        selectedStore &&
        app.dispatch(deliverySlice.actions.CONFIRM_CHOICE({ selectedStore: { ...selectedStore, open } })),
    );
  setOpen(true);
  expect(result.current.time).toMatch(/min aprox\.$/);
  setOpen(false);
  expect(result.current.time).toBe('Elige una hora');
  act(() => {
    const closed = selectedStore && { ...selectedStore, pickUpOpen: false };
    app.dispatch(deliverySlice.actions.CONFIRM_CHOICE({ deliveryType: 'in_store', selectedStore: closed }));
  });
  expect(result.current.time).toMatch(/^Abrimos /);
});
