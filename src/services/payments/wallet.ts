import { waits } from '@constants/orders';
import { deviceRecord } from '@platform/storage';
import { retry } from '@utils/retry';
import { isText, listOf, withFields } from '@utils/shapes';
import { api } from '../http/clients';
import { type ApiResponse, isAnswered } from '../http/response';

/**
 * The result with which the wallet's app returned. It is kept until the backend has received it, because the app alone
 * reports it.
 */
export interface WalletReturn {
  referenceId: string;
  isConfirmed: boolean;
}

const isReturn = withFields<WalletReturn>({
  referenceId: isText,
  isConfirmed: (value): value is boolean => typeof value === 'boolean',
});

const returns = deviceRecord('@Order:fpayReturns', listOf(isReturn));

/** Whether the backend has received the report. An expired session (401) says nothing about the payment. */
const isReceived = (answer: ApiResponse) => isAnswered(answer) && answer.status !== 401;

/** Reports the wallet's result. If it was a success, the backend answers with a job. */
const report = (orderId: number, { referenceId, isConfirmed }: WalletReturn) => {
  const path = `/orders/${orderId}/payments/fpay/${isConfirmed ? 'confirm' : 'reject'}`;
  const query = { reference_id: referenceId, status: isConfirmed ? undefined : 'cancelled' };
  return retry(() => api.get<{ token: string } | undefined>(path, query, { answer: 'optional' }), {
    isEnough: isReceived,
    patience: waits.walletReturn,
  });
};

/** Payments in the wallet's app, which opens this app again by a link. */
export const walletService = {
  keepReturn: (back: WalletReturn) => returns.update(kept => [...(kept ?? []), back]),
  getReturns: async () => (await returns.get()) ?? [],
  forgetReturn: ({ referenceId }: WalletReturn) =>
    returns.update(kept => (kept ?? []).filter(back => back.referenceId !== referenceId)),

  /**
   * Reports the wallet's result to the backend, and finds the order that was paid. The link names only the payment, and
   * the backend accepts it for the right order only. Returns null if the payment belongs to none of the orders, and
   * undefined if the backend can't be reached.
   */
  end: async (back: WalletReturn, orderIds: readonly number[]) => {
    for (const orderId of orderIds) {
      const answer = await report(orderId, back);
      if (!isReceived(answer)) return undefined;
      if (answer.ok) return { orderId, job: answer.data?.token };
    }
    return null;
  },
};
