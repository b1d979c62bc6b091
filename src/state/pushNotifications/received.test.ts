import type { Store } from '@services/models/store';
import { startApp } from '../../../test/app';
import { sampleUser } from '../../../test/samples';
import { authActions } from '../auth/actions';
import { authFetches, authSlice } from '../auth/slice';
import { cartSlice } from '../cart/slice';
import type { Thunk } from '../core/actions';
import { deliverySlice } from '../delivery/slice';
import { dialogActions } from '../dialog/actions';
import { paymentDialogs } from '../dialog/entries/payments';
import { showFailure } from '../dialog/failures';
import { navigate } from '../nav/actions';
import { resetToTab } from '../nav/resets';
import { notificationReceived } from './received';

test('a message about an order is its customer’s alone', () => {
  const app = startApp('Menu');
  const message = (type: string) =>
    notificationReceived({ id: type, type, message: 'Tu pedido va en camino' });
  const received = () => app.getState().pushNotifications.unreadNotifications.map(({ type }) => type);
  for (const type of ['tracking', 'nps', 'marketing']) app.dispatch(message(type));
  expect(received()).toEqual(['marketing']);
  app.dispatch(authFetches.USER_INFO.success(sampleUser()));
  app.dispatch(message('nps'));
  expect(received()).toEqual(['marketing', 'nps']);
});

test('whoever taps a message can still read that an order has failed', () => {
  const app = startApp('Menu');
  app.dispatch(authSlice.actions.FINISH_INITIAL_LOADING());
  app.dispatch(showFailure('Hubo un error al generar el pago'));
  app.dispatch(notificationReceived({ message: 'Hoy, 2x1', userInteraction: true }));
  expect(app.message()).toBe('Hubo un error al generar el pago');
});

describe('a tapped message and a link lead to the menu, but not away from a payment', () => {
  const go =
    (routeName: 'TermsAndConditions' | 'OnlinePayment' | 'CardAddition'): Thunk =>
    dispatch => {
      dispatch(navigate({ routeName }));
    };
  const isOrdering: Thunk = dispatch => {
    dispatch(cartSlice.actions.SET_LOADING_ORDER(true));
  };
  const question = paymentDialogs.requestCVC({ onAcceptDialog: () => undefined });
  const cases: Record<string, [Thunk, string]> = {
    'a page to read': [go('TermsAndConditions'), 'Menu'],
    'the bank’s page': [go('OnlinePayment'), 'OnlinePayment'],
    'the page where a card is saved': [go('CardAddition'), 'CardAddition'],
    'the question for a card’s code': [dialogActions.showDialog(question), 'Cart'],
    'an order that is being sent': [isOrdering, 'Cart'],
    'the orders, while a bank is slow': [
      dispatch => {
        dispatch(isOrdering);
        dispatch(resetToTab('ActiveOrders'));
      },
      'Menu',
    ],
  };

  const openings = {
    'a message': notificationReceived({ message: 'Tu pedido espera su pago', userInteraction: true }),
    'a link': authActions.followLink('https://crustova.test/menu?promo_id=7'),
  };

  describe.each(Object.entries(openings))('%s', (_, opening) => {
    test.each(Object.entries(cases))('at %s', (_name, [step, expected]) => {
      const app = startApp('Menu');
      app.dispatch(authFetches.USER_INFO.success(sampleUser()));
      app.dispatch(deliverySlice.actions.SET_STORE({} as Store));
      app.dispatch(navigate({ routeName: 'Cart' }));
      app.dispatch(step);
      const { dialogs } = app.getState().dialog;
      app.dispatch(opening);
      expect([app.route(), app.getState().dialog.dialogs]).toEqual([expected, dialogs]);
    });
  });
});
