import { waits } from '@constants/orders';
import { wait } from '@utils/retry';
import type * as wire from '@wire/orders';
import { getResponseError } from '../apiErrors';
import { polling } from '../http/polling';
import { type ApiResponse, type Failure, isAnswered } from '../http/response';
import type { SentOrder } from './sentOrders';

/** How many times one confirmed order may be sent at most. */
const MAX_REQUESTS = 4;

type Found = Partial<wire.OrderRecord> | undefined;

export interface OrderCalls {
  post: () => Promise<ApiResponse<{ token: string }>>;
  readJob: (token: string) => Promise<ApiResponse<Found>>;
  /** Reads the customer's newest order, if there is one. */
  readLast: () => Promise<ApiResponse<Found>>;
  readActive: () => Promise<ApiResponse>;
  /** Whether a record has the same dishes as the order that is being placed. */
  hasSameDishes: (order: wire.OrderRecord) => boolean;
  /** Runs before the first request is sent. */
  beforePost?: (news: Pick<SentOrder, 'before'>) => Promise<unknown>;
  /** Runs when the backend has started a job for the order, or when a request got no answer. */
  onNews?: (news: Pick<SentOrder, 'request'>) => Promise<unknown>;
}

/** The result of placing an order. An `uncertain` order may have been placed although no answer says so. */
export type PlacingResult =
  | { end: 'placed'; order: wire.OrderRecord }
  | { end: 'refused'; answer: Failure }
  | { end: 'not sent'; answer: Failure }
  | { end: 'uncertain' };

export const isOrder = (found: Found): found is wire.OrderRecord => found?.id !== undefined;

/** Whether the order can be sent again: its job ended without an order, or another service of the backend failed. */
const shouldRetry = (answer: ApiResponse<Found>) =>
  answer.ok || getResponseError(answer).description === 'SERVICE_ERROR';

/**
 * Places an order exactly once, even if answers are lost. It is sent again only when the attempt before has certainly
 * created no order.
 */
export const placeOnce = async (calls: OrderCalls): Promise<PlacingResult> => {
  const { post, readJob, readLast, readActive, hasSameDishes, beforePost, onNews } = calls;
  const deadline = Date.now() + waits.orderJob;
  const newest = await readLast();
  // Nothing is sent while the backend can't be reached.
  if (!newest.ok && !isAnswered(newest) && !isAnswered(await readActive())) {
    return { end: 'not sent', answer: newest };
  }
  // The phone may have slept for hours, and the customer no longer expects the order.
  const isTooLate = () => Date.now() >= deadline;
  if (isTooLate()) return { end: 'not sent', answer: { ok: false, problem: 'TIMEOUT_ERROR' } };
  const followJob = async (job: string) => {
    await onNews?.({ request: { job } });
    const timeout = Math.min(deadline - Date.now(), waits.orderJob);
    const followed = await polling.singlePoll({ job, readStatus: readJob, timeout });
    return followed.end === 'unknown' ? null : followed.answer;
  };

  const before = newest.ok ? (newest.data?.id ?? 0) : undefined;
  await beforePost?.({ before });

  const tellLost = () => onNews?.({ request: { lostAt: Date.now() } });
  for (let posts = 1; ; posts += 1) {
    // The request counts as lost until its answer arrives, because the app may be closed before that.
    await tellLost();
    const posted = await post();
    const answer = posted.ok ? await followJob(posted.data.token) : posted;
    if (!answer || !isAnswered(answer)) {
      if (!posted.ok) await tellLost();
      return { end: 'uncertain' };
    }
    if (answer.ok && isOrder(answer.data)) return { end: 'placed', order: answer.data };
    const refused: PlacingResult = {
      end: 'refused',
      answer: answer.ok ? { ok: false, problem: 'UNREADABLE_ANSWER' } : answer,
    };
    if (!shouldRetry(answer) || posts === MAX_REQUESTS) return refused;
    await wait(waits.nextPost);
    if (isTooLate()) return refused;
    // The backend may have created the order before its job failed.
    const made = await readLast();
    const order = made.ok ? made.data : undefined;
    if (isOrder(order) && order.id > (before ?? order.id) && hasSameDishes(order))
      return { end: 'placed', order };
  }
};
