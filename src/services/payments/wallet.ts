import { deviceRecord } from '@platform/storage';
import { retry } from '@utils/retry';
import { isNumber, isText, listOf, type Shape, withFields } from '@utils/shapes';
import { api } from '../http/clients';
import { type ApiResponse, isAnswered } from '../http/response';

const isList = listOf(isNumber);

/** One id, as older versions have kept it, or the ids of all payments that the wallet may still come back from. */
const isIdOrIds: Shape<number | number[]> = value => isNumber(value) || isList(value);

const record = deviceRecord('@Order:fpayOrderId', isIdOrIds);

const listed = (kept: number | number[] | null) => (typeof kept === 'number' ? [kept] : (kept ?? []));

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

/** How long an order waits for its money, in milliseconds. */
const PATIENCE = 600_000;

/** A refusal of whoever asks says nothing of the payment. */
const isHeard = (answer: ApiResponse) => isAnswered(answer) && answer.status !== 401;

/** Answers with a job where the payment was confirmed. */
const tell = (orderId: number, { referenceId, isConfirmed }: WalletReturn) => {
  const path = `/orders/${orderId}/payments/fpay/${isConfirmed ? 'confirm' : 'reject'}`;
  const query = { reference_id: referenceId, status: isConfirmed ? undefined : 'cancelled' };
  return retry(() => api.get<{ token: string } | undefined>(path, query, { answer: 'optional' }), {
    isEnough: isHeard,
    patience: PATIENCE,
  });
};

/** Payments in the wallet's app, which comes back with a link. */
export const walletService = {
  remember: (orderId: number) => record.update(kept => [orderId, ...listed(kept)]),
  forget: (orderId: number) => record.update(kept => listed(kept).filter(id => id !== orderId)),
  forgetAll: () => Promise.all([record.remove(), returns.remove()]),

  /** Whether the wallet may still come back. */
  isAwaited: async () => listed(await record.get()).length > 0,

  keepReturn: (back: WalletReturn) => returns.update(kept => [...(kept ?? []), back]),
  getReturns: async () => (await returns.get()) ?? [],
  forgetReturn: ({ referenceId }: WalletReturn) =>
    returns.update(kept => (kept ?? []).filter(back => back.referenceId !== referenceId)),

  /**
   * Tells the backend how the wallet has ended, and which order that was about: the link names only the payment, and the
   * backend knows it for no other order. Null for a payment that nobody awaits, and undefined where nothing comes through.
   */
  end: async (back: WalletReturn) => {
    for (const orderId of listed(await record.get())) {
      const answer = await tell(orderId, back);
      if (!isHeard(answer)) return undefined;
      if (answer.ok) return { orderId, job: answer.data?.token };
    }
    return null;
  },
};
