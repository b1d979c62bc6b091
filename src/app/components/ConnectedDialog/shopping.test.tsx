import '../../loadTranslations';

import { ConnectedDialog } from '@components/ConnectedDialog';
import type { Store } from '@services/models/store';
import { dialogActions } from '@state/dialog/actions';
import type { DialogDescriptor } from '@state/dialog/types';
import { menuFetches } from '@state/menu/slice';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startShopping } from '../../../../test/shopping';
import { storeDialogs } from '../../unused/storeDialogs';

const { backend } = answerFromBackend();

afterEach(() => backend.reset());

const start = async () => {
  const app = await startShopping();
  render(
    <Provider store={app}>
      <ConnectedDialog />
    </Provider>,
  );
  return {
    ...app,
    show: (dialog: DialogDescriptor) =>
      act(async () => {
        app.dispatch(dialogActions.showDialog(dialog));
      }),
    isOpen: () => app.getState().dialog.dialogs.length > 0,
  };
};

describe('a store that can’t take the order', () => {
  const HOURS = 'Los horarios de atención son los siguientes:';
  const closed = (store: Store) => storeDialogs.notificationStoreClosed(store, 'in_store');

  test.each<[string, (store: Store) => DialogDescriptor, Partial<Store>, string, string | null]>([
    ['closed', closed, {}, 'La tienda se encuentra cerrada', HOURS],
    ['closed for deliveries only', closed, { pickUpOpen: true }, 'La tienda se encuentra cerrada', HOURS],
    [
      'closed for pick-ups only',
      closed,
      { deliveryOpen: true },
      'La tienda no se encuentra disponible para retiro en local',
      'Esta tienda solo está recibiendo pedidos por delivery.',
    ],
    [
      'closed, with orders for later',
      storeDialogs.futureOrderEnabled,
      {},
      'La tienda se encuentra cerrada, pero puedes programar tu orden',
      null,
    ],
  ])('%s', async (_, dialogOf, open, title, advice) => {
    const { getState, show, isOpen } = await start();
    const { selectedStore } = getState().delivery;
    if (!selectedStore) throw new Error('No store is chosen');
    await show(dialogOf({ ...selectedStore, deliveryOpen: false, pickUpOpen: false, ...open }));
    expect(await screen.findByText(title)).toBeTruthy();
    if (advice) expect(screen.getByText(advice)).toBeTruthy();
    expect(screen.queryAllByText('Retiro en local')).toHaveLength(advice === HOURS ? 1 : 0);
    expect(screen.queryAllByText(/^\d\d:\d\d - \d\d:\d\d/).length > 0).toBe(advice === HOURS);
    fireEvent.press(screen.getByRole('button', { name: 'Volver' }));
    expect(isOpen()).toBe(false);
  });
});

describe('what may be missing', () => {
  const open = async () => {
    const app = await start();
    await app.show({ dialogType: 'upsellingModal' });
    return app;
  };
  const leave = () => screen.findByRole('button', { name: 'No, gracias Ir al Checkout' });

  test('a press adds one, in a version that is sold, and closes', async () => {
    const { cart, isOpen } = await open();
    fireEvent.press(await screen.findByRole('button', { name: 'Agregar Cola' }));
    expect(isOpen()).toBe(false);
    await waitFor(() => expect(cart().prices.items).toMatchObject([{ name: 'Cola', quantity: 1 }]));
    expect(cart().prices).toMatchObject({ typeProduct: 'upselling', pointsSpent: 0 });
  });

  test('what the menu no longer has can’t be pressed', async () => {
    const app = await start();
    const { menuList } = app.getState().menu;
    app.dispatch(
      menuFetches.GET_MENU_BY_MENU_ID.success(menuList.filter(({ menuable }) => menuable.name !== 'Cola')),
    );
    await app.show({ dialogType: 'upsellingModal' });
    fireEvent.press(await screen.findByRole('button', { name: 'Agregar Cola' }));
    expect(app.isOpen()).toBe(true);
    expect(app.cart().pricesLoading).toBe(false);
  });

  test('without an answer the way on is left', async () => {
    backend.faults.add('cl', {
      method: 'POST',
      path: '/shopping_carts/suggestive_sells',
      answer: { status: 500 },
    });
    const { cart, isOpen } = await open();
    fireEvent.press(await leave());
    await waitFor(() => expect(cart().suggestionsError).not.toBeNull());
    expect(screen.queryByRole('button', { name: /Agregar/ })).toBeNull();
    expect(isOpen()).toBe(false);
  });
});
