import type { FormPayment, LinkedPayment, PaypalPayment } from '../../../wire/payments';
import { customer } from '../../core/access';
import { endpoint } from '../../core/endpoint';
import type { GatewayKey } from '../../data/gateways';
import type { Payment } from '../../state/orders';
import { orderToPay, startPayment } from './start';

/** `tell` says how the app gets to the gateway, whose pages are below `address`. */
const start = (
  gateway: GatewayKey,
  tell: (payment: Payment, address: string) => FormPayment | PaypalPayment | LinkedPayment,
  version?: 'v2',
) =>
  endpoint({
    method: 'POST',
    path: `/orders/:id/payments/${gateway}`,
    version,
    access: customer,
    answer({ user, params, job, origin, ...scene }) {
      const order = orderToPay(scene.world, user, params.id, gateway);
      return job('orders', () => tell(startPayment(scene, order, gateway), `${origin}/gateway/${gateway}`));
    },
  });

const byForm = ({ id }: Payment, address: string): FormPayment => ({ url: address, token: id });
const byLink = ({ id }: Payment, address: string): LinkedPayment => ({ url: `${address}/${id}` });

/** Payments whose start needs nothing but the order. */
export const plainPayments = [
  start('webpay', byForm, 'v2'),
  start('bizum', byForm),
  start('apple_pay', byForm),
  start('paypal', ({ id }, address) => ({ approve_url: `${address}?token=${id}` })),
  start('sodexo', byLink),
  start('fpay', byLink),
];
