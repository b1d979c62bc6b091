import { deviceRecord } from '@platform/storage';
import { isNumber } from '@utils/shapes';
import type * as wire from '@wire/payments';
import { api } from '../http/clients';
import { polling } from '../http/polling';
import { outcomeOf, readOrdersJob } from '../orders';

const storedOrder = deviceRecord('@Order:fpayOrderId', isNumber);

const path = (orderId: number, end: string, referenceId: string) =>
  `/orders/${orderId}/payments/fpay/${end}?reference_id=${encodeURIComponent(referenceId)}`;

/** Payments in the wallet's app, which comes back with a link. */
export const walletService = {
  setOrderId: storedOrder.set,
  getOrderId: storedOrder.get,
  removeOrderId: storedOrder.remove,

  confirm: async (orderId: number, referenceId: string) =>
    outcomeOf(
      await polling.poll({
        start: api.get<{ token: string }>(path(orderId, 'confirm', referenceId)),
        readStatus: readOrdersJob<wire.PaymentResult>,
      }),
    ),
  reject: (orderId: number, referenceId: string) =>
    api.get(`${path(orderId, 'reject', referenceId)}&status=cancelled`),
};
