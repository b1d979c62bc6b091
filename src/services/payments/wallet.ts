import { waits } from '@constants/orders';
import { deviceRecord } from '@platform/storage';
import { retry } from '@utils/retry';
import { isText, listOf, withFields } from '@utils/shapes';
import { api } from '../http/clients';
import { type ApiResponse, isAnswered } from '../http/response';

/** How the wallet came back, as long as the backend hasn't been told: nobody else tells it. */
export interface WalletReturn {
  referenceId: string;
  isConfirmed: boolean;
}

const isReturn = withFields<WalletReturn>({
  referenceId: isText,
  isConfirmed: (value): value is boolean => typeof value === 'boolean',
});

const returns = deviceRecord('@Order:fpayReturns', listOf(isReturn));

/** A refusal of whoever asks says nothing of the payment. */
const isHeard = (answer: ApiResponse) => isAnswered(answer) && answer.status !== 401;

/** Answers with a job where the payment was confirmed. */
const tell = (orderId: number, { referenceId, isConfirmed }: WalletReturn) => {
  const path = `/orders/${orderId}/payments/fpay/${isConfirmed ? 'confirm' : 'reject'}`;
  const query = { reference_id: referenceId, status: isConfirmed ? undefined : 'cancelled' };
  return retry(() => api.get<{ token: string } | undefined>(path, query, { answer: 'optional' }), {
    isEnough: isHeard,
    patience: waits.walletReturn,
  });
};

/** Payments in the wallet's app, which comes back with a link. */
export const walletService = {
  keepReturn: (back: WalletReturn) => returns.update(kept => [...(kept ?? []), back]),
  getReturns: async () => (await returns.get()) ?? [],
  forgetReturn: ({ referenceId }: WalletReturn) =>
    returns.update(kept => (kept ?? []).filter(back => back.referenceId !== referenceId)),

  /**
   * Tells the backend how the wallet has ended, and which of these orders that was about: the link names only the
   * payment, and the backend knows it for no other order. Null for a payment that nobody awaits, and undefined where
   * nothing comes through.
   */
  end: async (back: WalletReturn, orderIds: readonly number[]) => {
    for (const orderId of orderIds) {
      const answer = await tell(orderId, back);
      if (!isHeard(answer)) return undefined;
      if (answer.ok) return { orderId, job: answer.data?.token };
    }
    return null;
  },
};
