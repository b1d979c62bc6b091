import { deviceRecord } from '@platform/storage';
import { retry } from '@utils/retry';
import { isNumber, listOf, type Shape } from '@utils/shapes';
import type * as wire from '@wire/payments';
import { api } from '../http/clients';
import { answerOf, polling } from '../http/polling';
import { type ApiResponse, isAnswered } from '../http/response';
import { readOrdersJob } from '../orders';

const isList = listOf(isNumber);

/** One id, as older versions have kept it, or the ids of all payments that the wallet may still come back from. */
const isIdOrIds: Shape<number | number[]> = value => isNumber(value) || isList(value);

const record = deviceRecord('@Order:fpayOrderId', isIdOrIds);

const listed = (kept: number | number[] | null) => (typeof kept === 'number' ? [kept] : (kept ?? []));

const path = (orderId: number, end: string, referenceId: string) =>
  `/orders/${orderId}/payments/fpay/${end}?reference_id=${encodeURIComponent(referenceId)}`;

const NOT_FOUND = 404;

/** How long the backend is told how the wallet has ended, in milliseconds. Nobody else tells it. */
const PATIENCE = 60_000;

const insist = <Result>(call: () => Promise<ApiResponse<Result>>) =>
  retry(call, { isEnough: isAnswered, patience: PATIENCE });

type Call<Result> = (orderId: number, referenceId: string) => Promise<ApiResponse<Result>>;

const fpayConfirm: Call<wire.PaymentResult> = async (orderId, referenceId) =>
  answerOf(
    await polling.poll({
      start: insist(() => api.get<{ token: string }>(path(orderId, 'confirm', referenceId))),
      readStatus: readOrdersJob<wire.PaymentResult>,
    }),
  );

const fpayCancel: Call<wire.PaymentResult> = (orderId, referenceId) =>
  insist(() => api.get(`${path(orderId, 'reject', referenceId)}&status=cancelled`));

/** Payments in the wallet's app, which comes back with a link. */
export const walletService = {
  remember: (orderId: number) => record.update(kept => [orderId, ...listed(kept)]),
  forget: (orderId: number) => record.update(kept => listed(kept).filter(id => id !== orderId)),
  forgetAll: record.remove,
  /** Whether the wallet may still come back. */
  isAwaited: async () => listed(await record.get()).length > 0,

  /**
   * Tells the backend how the wallet has ended, and which order that was about: the link names only the payment, and the
   * backend knows it for no other order. Null where the wallet owes no answer.
   */
  end: async (referenceId: string, isConfirmed: boolean) => {
    const [newest, ...older] = listed(await record.get());
    if (newest === undefined) return null;
    const call = isConfirmed ? fpayConfirm : fpayCancel;
    const first = { orderId: newest, answer: await call(newest, referenceId) };
    if (first.answer.status !== NOT_FOUND) return first;
    for (const orderId of older) {
      const answer = await call(orderId, referenceId);
      if (answer.status !== NOT_FOUND) return { orderId, answer };
    }
    return first;
  },
};
