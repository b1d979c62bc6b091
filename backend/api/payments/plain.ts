import type { FormPayment, LinkedPayment, PaypalPayment } from '../../../wire/payments';
import { customer } from '../../core/access';
import { endpoint } from '../../core/endpoint';
import type { GatewayKey } from '../../data/gateways';
import type { Payment } from '../../state/orders';
import { orderToPay, startPayment } from './start';

/**
 * Declares the call that starts a payment. `startDataOf` returns what the app needs to open the gateway's pages, which
 * are below `address`.
 */
const start = (
  gateway: GatewayKey,
  startDataOf: (payment: Payment, address: string) => FormPayment | PaypalPayment | LinkedPayment,
  version?: 'v2',
) =>
  endpoint({
    method: 'POST',
    path: `/orders/:id/payments/${gateway}`,
    version,
    access: customer,
    answer({ user, params, job, origin, ...scene }) {
      const order = orderToPay(scene.world, user, params.id, gateway);
      return job('orders', () =>
        startDataOf(startPayment(scene, order, gateway), `${origin}/gateway/${gateway}`),
      );
    },
  });

const byForm = ({ id }: Payment, address: string): FormPayment => ({ url: address, token: id });
const byLink = ({ id }: Payment, address: string): LinkedPayment => ({ url: `${address}/${id}` });

/** The payments that need only the order to start. */
export const plainPayments = [
  start('webpay', byForm, 'v2'),
  start('bizum', byForm),
  start('apple_pay', byForm),
  start('paypal', ({ id }, address) => ({ approve_url: `${address}?token=${id}` })),
  start('sodexo', byLink),
  start('fpay', byLink),
];
