import {
  type IngenicoPayment,
  ingenicoCardPayment,
  ingenicoPayment,
  oneclickPayment,
  type PaymentResult,
  type PowertranzPayment,
  powertranzPayment,
} from '../../../wire/payments';
import { customer } from '../../core/access';
import { endpoint } from '../../core/endpoint';
import { found, refuse } from '../../core/refusal';
import type { World } from '../../core/world';
import { isAcceptedNumber } from '../../rules/cards';
import type { User } from '../../state/people';
import { settle } from './settle';
import { orderToPay, startPayment } from './start';

/** The id of a saved card with special behaviour: Oneclick refuses it, and Ingenico's bank asks for a confirmation. */
const SPECIAL_CARD = 15;

const ownCard = ({ people }: World, user: User, cardId: string) =>
  found(
    people.cards.find(({ id, user_id }) => id === Number(cardId) && user_id === user.id),
    'card',
  );

/** A page that forwards the customer to the address. */
const forwardingPage = (address: string) =>
  `<html><body onload="document.forms[0].submit()"><form method="post" action="${address}"></form></body></html>`;

/** The payments with a saved card, or with one whose number is typed in the app or at the gateway. */
export const cardPayments = [
  endpoint({
    method: 'POST',
    path: '/orders/:id/payments/oneclick',
    access: customer,
    body: oneclickPayment,
    answer({ user, params, body, job, ...scene }) {
      const order = orderToPay(scene.world, user, params.id, 'oneclick');
      const card = ownCard(scene.world, user, body.card_id);
      return job('orders', (): PaymentResult => {
        const payment = startPayment(scene, order, 'oneclick');
        return { status: settle(scene, payment, card.id === SPECIAL_CARD ? 'failed' : 'completed') };
      });
    },
  }),
  endpoint({
    method: 'POST',
    path: '/orders/:id/payments/powertranz',
    access: customer,
    body: powertranzPayment,
    answer({ user, params, body, job, origin, ...scene }) {
      const order = orderToPay(scene.world, user, params.id, 'powertranz');
      if ('card_id' in body) ownCard(scene.world, user, body.card_id);
      return job('orders', (): PowertranzPayment => {
        const payment = startPayment(scene, order, 'powertranz');
        if ('card_number' in body && !isAcceptedNumber(body.card_number)) {
          settle(scene, payment, 'failed');
          refuse(422, 1060, 'POWERTRANZ_REQUEST_FAILED');
        }
        return { redirect_data: forwardingPage(`${origin}/gateway/powertranz/${payment.id}`) };
      });
    },
  }),
  endpoint({
    method: 'POST',
    path: '/orders/:id/payments/ingenico',
    access: customer,
    body: ingenicoPayment,
    answer({ user, params, body, origin, ...scene }): IngenicoPayment {
      const order = orderToPay(scene.world, user, params.id, 'ingenico');
      const payment = startPayment(scene, order, 'ingenico', {
        returns: body.urls,
        saves_card: body.create_card,
      });
      return {
        status: 'created',
        payment_url: `${origin}/gateway/ingenico/${payment.id}`,
        html_answer: null,
      };
    },
  }),
  endpoint({
    method: 'POST',
    path: '/orders/:id/payments/ingenico/create_oneclick',
    version: 'v2',
    access: customer,
    body: ingenicoCardPayment,
    answer({ user, params, body, origin, ...scene }): IngenicoPayment {
      const order = orderToPay(scene.world, user, params.id, 'ingenico');
      const card = ownCard(scene.world, user, body.card_id);
      const payment = startPayment(scene, order, 'ingenico', { returns: body.urls });
      if (card.id !== SPECIAL_CARD) {
        return { status: settle(scene, payment, 'completed'), payment_url: null, html_answer: null };
      }
      order.payment_status = 'secure_validation';
      return {
        status: order.payment_status,
        payment_url: null,
        html_answer: forwardingPage(`${origin}/gateway/ingenico/${payment.id}`),
      };
    },
  }),
];
