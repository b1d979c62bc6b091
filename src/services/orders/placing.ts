import { waits } from '@constants/orders';
import { wait } from '@utils/retry';
import type * as wire from '@wire/orders';
import { getResponseError } from '../apiErrors';
import { polling } from '../http/polling';
import { type ApiResponse, type Failure, isAnswered } from '../http/response';
import type { SentOrder } from './sentOrders';

/** How often one confirmation may be sent at most. */
const MOST_POSTS = 4;

type Found = Partial<wire.OrderRecord> | undefined;

export interface OrderCalls {
  post: () => Promise<ApiResponse<{ token: string }>>;
  readJob: (token: string) => Promise<ApiResponse<Found>>;
  /** The customer's newest order, if there is one. */
  readLast: () => Promise<ApiResponse<Found>>;
  readActive: () => Promise<ApiResponse>;
  /** Whether an order is made of the dishes that are ordered. */
  isThis: (order: wire.OrderRecord) => boolean;
  /** Runs before anything is sent. */
  beforePost?: (news: Pick<SentOrder, 'before'>) => Promise<unknown>;
  /** Runs as soon as a job makes the order, or its request has ended without an answer. */
  onNews?: (news: Pick<SentOrder, 'request'>) => Promise<unknown>;
}

/** One that is `uncertain` may have been placed all the same. */
export type Placing =
  | { end: 'placed'; order: wire.OrderRecord }
  | { end: 'refused'; answer: Failure }
  | { end: 'not sent'; answer: Failure }
  | { end: 'uncertain' };

export const isOrder = (found: Found): found is wire.OrderRecord => found?.id !== undefined;

/** A job that has ended without an order can be tried again, and so can one that a service has failed. */
const shouldRetry = (answer: ApiResponse<Found>) =>
  answer.ok || getResponseError(answer).description === 'SERVICE_ERROR';

/**
 * Places an order, once, whatever happens on the way: it is sent again only when it is known that what was sent
 * before has come to nothing.
 */
export const placeOrder = async (calls: OrderCalls): Promise<Placing> => {
  const { post, readJob, readLast, readActive, isThis, beforePost, onNews } = calls;
  const deadline = Date.now() + waits.orderJob;
  const newest = await readLast();
  // As long as nothing comes through, nothing is sent.
  if (!newest.ok && !isAnswered(newest) && !isAnswered(await readActive())) {
    return { end: 'not sent', answer: newest };
  }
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
    // Until an answer comes: the app may be closed before.
    await tellLost();
    const posted = await post();
    const answer = posted.ok ? await followJob(posted.data.token) : posted;
    if (!answer || !isAnswered(answer)) {
      if (!posted.ok) await tellLost();
      return { end: 'uncertain' };
    }
    if (answer.ok && isOrder(answer.data)) return { end: 'placed', order: answer.data };
    const refused: Placing = {
      end: 'refused',
      answer: answer.ok ? { ok: false, problem: 'UNREADABLE_ANSWER' } : answer,
    };
    if (!shouldRetry(answer) || posts === MOST_POSTS) return refused;
    await wait(waits.nextPost);
    // A phone may have slept meanwhile, and its customer has eaten elsewhere.
    if (Date.now() >= deadline) return refused;
    // The order may have been made before its job failed.
    const made = await readLast();
    const order = made.ok ? made.data : undefined;
    if (isOrder(order) && order.id > (before ?? order.id) && isThis(order)) return { end: 'placed', order };
  }
};
