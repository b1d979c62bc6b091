import '../../loadTranslations';

import { ConnectedDialog } from '@components/ConnectedDialog';
import * as laterCode from '@platform/laterCode';
import { links } from '@platform/links';
import type { ProductLine } from '@services/models/cart';
import { authFetches } from '@state/auth/slice';
import { cartFetches } from '@state/cart/slice';
import { dialogActions } from '@state/dialog/actions';
import type { ConfirmedOrder, MissingItemsType } from '@state/dialog/contents';
import { messageDialogs } from '@state/dialog/entries/messages';
import { orderDialogs } from '@state/dialog/entries/orders';
import { paymentDialogs } from '@state/dialog/entries/payments';
import type { DialogDescriptor } from '@state/dialog/types';
import { startOrderTimer } from '@state/order/orderTimer';
import { cardSecrets } from '@state/payment/cardSecrets';
import { cardDialogs } from '@state/payment/dialogs';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Modal } from 'react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { sampleLine, sampleUser } from '../../../../test/samples';

const { showDialog } = dialogActions;

const start = () => {
  const app = startApp();
  render(
    <Provider store={app}>
      <ConnectedDialog />
    </Provider>,
  );
  const elapse = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  return {
    ...app,
    elapse,
    show: async (dialog: DialogDescriptor) => {
      act(() => app.dispatch(showDialog(dialog)));
      await elapse(0);
    },
    shown: () => app.getState().dialog.dialogs.map(({ dialogType }) => dialogType),
  };
};

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));

const line = (name: string) => sampleLine({ name });

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('what a button shows stays on screen', () => {
  test.each([
    [
      'simple',
      'Sí, quitar',
      (next: () => unknown) => messageDialogs.obRemoveItem(next, { name: 'Pepperoni' }),
    ],
    [
      'missing items',
      'Confirmar',
      (next: () => unknown) =>
        orderDialogs.missingItems({
          type: 'repeatOrder',
          missingItems: [line('a')],
          cartItems: [line('b')],
          onAccept: next,
        }),
    ],
    [
      'security code',
      'Continuar',
      (next: () => unknown) => paymentDialogs.requestCVC({ onAcceptDialog: next }),
    ],
  ])('%s', async (_, accept, make) => {
    const app = start();
    await app.show(make(() => app.dispatch(showDialog(messageDialogs.loading()))));
    for (const field of screen.queryAllByPlaceholderText('123')) fireEvent.changeText(field, '321');
    press(accept);
    await app.elapse(0);
    expect(app.shown()).toEqual(['loading']);
  });
});

test('a dialog whose code is still on its way can be left', async () => {
  jest.spyOn(laterCode, 'loadLater').mockReturnValue(new Promise(() => undefined));
  const app = start();
  await app.show({ dialogType: 'shareWithFriends' });
  press('Cerrar');
  await app.elapse(0);
  expect(app.shown()).toEqual([]);
});

test('a demanded update keeps its dialog open', async () => {
  const app = start();
  await app.show(messageDialogs.updateApp(true));
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  press('Actualizar');
  expect(open).toHaveBeenCalledTimes(1);
  expect(app.shown()).toEqual(['simpleDialog']);
  expect(screen.queryByRole('button', { name: 'Recordarme luego' })).toBeNull();
});

describe('an order that is about to be sent', () => {
  const order: ConfirmedOrder = { items: [], total: 9990, deliveryType: 'kz_delivery', place: 'Centro' };

  const appState = jest.spyOn(AppState, 'addEventListener');
  const leaveApp = () => {
    for (const [, listen] of appState.mock.calls) listen('background');
  };

  const confirm = async () => {
    const app = start();
    const timer = startOrderTimer();
    const ended = jest.fn();
    timer.end.then(ended);
    await app.show(orderDialogs.creatingOrder({ timer, order }));
    return { ...app, ended };
  };

  test('can be undone for seven seconds', async () => {
    const { elapse, ended, getState, shown } = await confirm();
    await elapse(6900);
    press('Deshacer pedido');
    await elapse(9000);
    expect([ended.mock.calls, shown(), getState().analytics.event]).toEqual([
      [['undone']],
      [],
      expect.objectContaining({ eventName: 'order_canceled' }),
    ]);
  });

  test('then goes out, with the dialog still there', async () => {
    const { elapse, ended, shown } = await confirm();
    await elapse(7000);
    press('Deshacer pedido');
    await elapse(2000);
    expect([ended.mock.calls, shown()]).toEqual([[['due']], ['creatingOrder']]);
  });

  test('goes out at once when the customer leaves the app, and can’t be undone then', async () => {
    const { ended, elapse, shown } = await confirm();
    await act(async () => leaveApp());
    expect(ended.mock.calls).toEqual([['due']]);
    expect(button('Deshacer pedido')).toBeDisabled();
    await elapse(9000);
    expect([ended.mock.calls, shown()]).toEqual([[['due']], ['creatingOrder']]);
  });

  test('never goes out if the device slept before it told that the customer has left', async () => {
    const timer = startOrderTimer();
    jest.setSystemTime(Date.now() + 8 * 3_600_000);
    leaveApp();
    expect(await timer.end).toBe('late');
  });

  test('can be undone no longer when its dialog comes late, and never once it has gone out', async () => {
    const timer = startOrderTimer();
    await jest.advanceTimersByTimeAsync(6000);
    const { show, elapse, shown } = start();
    await show(orderDialogs.creatingOrder({ timer, order }));
    leaveApp();
    press('Deshacer pedido');
    expect(shown()).toEqual(['creatingOrder']);
    await elapse(1000);
    expect(button('Deshacer pedido')).toBeDisabled();
  });
});

describe('lines that can’t be ordered', () => {
  test.each<[MissingItemsType, string, ProductLine[], string, string | null, number]>([
    ['repeatOrder', 'some', [line('b')], 'Confirmar', 'Cancelar', 1],
    ['changeDelivery', 'some', [line('b')], 'Confirmar modificación', 'Cancelar', 1],
    ['itemsUnavailable', 'some', [line('b')], 'Confirmar', 'Cancelar', 1],
    ['repeatOrder', 'nothing', [], 'Entendido', null, 0],
    ['changeDelivery', 'nothing', [], 'Confirmar', 'Cancelar', 1],
    ['itemsUnavailable', 'nothing', [], 'Confirmar', 'Cancelar', 1],
  ])('%s, with %s left', async (type, _, cartItems, accept, deny, accepted) => {
    const app = start();
    const onAccept = jest.fn();
    const dialog = orderDialogs.missingItems({ type, missingItems: [line('a')], cartItems, onAccept });

    await app.show(dialog);
    press(accept);
    expect([onAccept.mock.calls.length, app.shown()]).toEqual([accepted, []]);

    await app.show(dialog);
    expect(screen.getAllByRole('button')).toHaveLength(deny ? 2 : 1);
    if (deny) press(deny);
    expect(onAccept).toHaveBeenCalledTimes(accepted);
  });
});

describe('an accepted price proposal', () => {
  const accept = async () => {
    const app = start();
    const onAccept = () => app.dispatch(cartFetches.UPDATE_CART_PRICES.start());
    const propose = (itemName: string) =>
      app.show(orderDialogs.dynamicPrices({ type: 'appliedPromos', itemName, price: 990, onAccept }));
    const endPricing = () =>
      act(() => {
        app.dispatch(cartFetches.UPDATE_CART_PRICES.failure('SERVER_ERROR'));
      });
    await propose('Coca-Cola');
    press('+ Añadir al carrito');
    return { ...app, propose, endPricing };
  };

  test('stays until the cart has its new prices', async () => {
    const { shown, endPricing } = await accept();
    expect(
      screen.getByText('Por solo $ 990 agrega Coca-Cola y modifica tu pedido a una promoción'),
    ).toBeTruthy();
    expect(shown()).toEqual(['dynamicPrices']);
    endPricing();
    expect(shown()).toEqual([]);
  });

  test('doesn’t answer for the one that takes its place', async () => {
    const { shown, propose, endPricing } = await accept();
    await propose('Pepsi');
    endPricing();
    expect(shown()).toEqual(['dynamicPrices']);
  });
});

test('a refused payment says why, and leads back to the cart', async () => {
  const app = start();
  await app.show(paymentDialogs.paymentError('retricted_card'));
  expect(screen.getByText('Ocurrió un problema con tu método de pago')).toBeTruthy();
  await app.show(paymentDialogs.paymentError('RETRICTED_CARD'));
  expect(screen.getByText('Se ha producido un error')).toBeTruthy();
  press('Volver a intentar');
  expect([app.shown(), app.route()]).toEqual([[], 'Cart']);
});

describe('the card form', () => {
  const open = async () => {
    const app = start();
    const onAcceptDialog = jest.fn();
    await app.show(cardDialogs.requestGuestCardDetails({ onAcceptDialog }));
    const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
    const save = async () => {
      press('Guardar');
      await app.elapse(0);
    };
    return { ...app, onAcceptDialog, type, save };
  };

  test('gives the digits, once there are enough', async () => {
    const { onAcceptDialog, type, save, shown } = await open();
    await save();
    expect(screen.getAllByText('Campo requerido')).toHaveLength(3);

    type('Número en la tarjeta', '4111 1111 1111 1111');
    type('Vencimiento', '12/2');
    type('Ingresa el código de seguridad de tu tarjeta (CVC)', '123');
    await save();
    expect([onAcceptDialog.mock.calls, shown()]).toEqual([[], ['addCreditCardInfo']]);

    type('Vencimiento', '1299');
    await save();
    const details = { cardNumber: '4111111111111111', expiryDate: '9912', creditCardCode: '123' };
    expect([onAcceptDialog.mock.calls, shown()]).toEqual([[[]], []]);
    expect([cardSecrets.take(), cardSecrets.take()]).toEqual([details, {}]);
  });

  test('asks only guests for the code', async () => {
    const { dispatch } = await open();
    expect(screen.queryByPlaceholderText('123')).not.toBeNull();
    act(() => {
      dispatch(authFetches.USER_INFO.success(sampleUser()));
    });
    expect(screen.queryByPlaceholderText('123')).toBeNull();
  });

  test('closes by the system’s back, not by a press on it', async () => {
    const { shown } = await open();
    fireEvent.press(screen.getByRole('heading'));
    expect(shown()).toEqual(['addCreditCardInfo']);
    fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
    expect(shown()).toEqual([]);
  });
});
