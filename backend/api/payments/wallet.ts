import { type PaymentResult, walletConfirmation, walletRejection } from '../../../wire/payments';
import { customer } from '../../core/access';
import { endpoint } from '../../core/endpoint';
import { found } from '../../core/refusal';
import type { World } from '../../core/world';
import type { User } from '../../state/people';
import { settle } from './settle';

function ownVisit({ orders }: World, user: User, orderId: number, reference: string) {
  const isOwn = orders.list.some(({ id, user_id }) => id === orderId && user_id === user.id);
  const visit = orders.payments.find(
    ({ id, gateway, order_id }) => id === reference && gateway === 'fpay' && order_id === orderId,
  );
  return found(isOwn ? visit : undefined, 'reference_id');
}

/** The results with which the wallet can return to the app. */
export const walletReturns = [
  endpoint({
    method: 'GET',
    path: '/orders/:id/payments/fpay/confirm',
    access: customer,
    query: walletConfirmation,
    answer({ user, params, query, job, ...scene }) {
      const visit = ownVisit(scene.world, user, params.id, query.reference_id);
      return job(
        'orders',
        (): PaymentResult => ({ status: settle(scene, visit, visit.decision ?? 'failed') }),
      );
    },
  }),
  endpoint({
    method: 'GET',
    path: '/orders/:id/payments/fpay/reject',
    access: customer,
    query: walletRejection,
    answer: ({ user, params, query, ...scene }): PaymentResult => ({
      status: settle(scene, ownVisit(scene.world, user, params.id, query.reference_id), 'cancelled'),
    }),
  }),
];
