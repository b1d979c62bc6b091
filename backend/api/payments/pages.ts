import { z } from 'zod';
import { countries } from '../../../wire/sets';
import { type Page, type PageVisit, page } from '../../core/page';
import { found } from '../../core/refusal';
import type { Scene } from '../../core/scene';
import { gatewayPage } from '../../pages/gateway';
import { walletReturnPage } from '../../pages/wallet';
import type { Payment } from '../../state/orders';
import { ends, resultOf, returnAddress } from './ends';
import { keepCard, orderOf, settle } from './settle';

/** Finds a payment by its id, which begins with its country. */
function visitOf({ scene: sceneOf }: Pick<PageVisit, 'scene'>, gateway: string, id: string) {
  const country = found(
    countries.find(one => id.startsWith(`${one}-`)),
    'payment',
  );
  const scene = sceneOf(country);
  const payment = found(
    scene.world.orders.payments.find(one => one.id === id && one.gateway === gateway),
    'payment',
  );
  return { scene, payment };
}

const show = (scene: Scene, payment: Payment) =>
  gatewayPage({
    country: scene.world.country,
    payment,
    order: orderOf(scene, payment),
    action: `/gateway/${payment.gateway}/${payment.id}/end`,
  });

const byLink = (method: 'GET' | 'POST') =>
  page({
    method,
    path: '/gateway/:gateway/:payment',
    answer({ params, ...call }) {
      const { scene, payment } = visitOf(call, params.gateway, params.payment);
      return show(scene, payment);
    },
  });

const wallet = 'crustova://fpay';

export const gatewayPages: readonly Page[] = [
  page({
    method: 'POST',
    path: '/gateway/:gateway',
    form: z.object({ token_ws: z.string() }),
    answer({ params, form, ...call }) {
      const { scene, payment } = visitOf(call, params.gateway, form.token_ws);
      return show(scene, payment);
    },
  }),
  byLink('GET'),
  byLink('POST'),
  page({
    method: 'POST',
    path: '/gateway/:gateway/:payment/end',
    form: z.object({ end: z.enum(ends), card_number: z.string().default('') }),
    answer({ params, form, webOrigin, jobs, ...call }) {
      const { scene, payment } = visitOf(call, params.gateway, params.payment);
      const { status, error } = resultOf(form.end);
      if (payment.gateway === 'fpay') {
        payment.decision = status === 'completed' ? 'completed' : 'failed';
        const answer = status === 'cancelled' ? 'cancel' : 'confirm';
        return walletReturnPage(`${wallet}/${answer}?reference_id=${payment.id}`);
      }
      const result = settle(scene, payment, status, error);
      keepCard(scene, payment, form.card_number);
      const address = returnAddress(form.end, payment, {
        country: scene.world.country,
        webOrigin,
        cardNumber: form.card_number,
        startJob: () => jobs.start('orders', () => ({ status: result })),
      });
      return Response.redirect(address, 303);
    },
  }),
];
