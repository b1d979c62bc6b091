import { retry, wait } from '@utils/retry';
import type * as wire from '@wire/orders';
import { getResponseError } from '../apiErrors';
import { polling } from '../http/polling';
import { type ApiResponse, type Failure, isAnswered } from '../http/response';

/** How often one confirmation may be sent at most. */
const MOST_POSTS = 4;
/** Between two of them, in milliseconds. */
const PAUSE = 2000;
/** How long the customer waits for certainty, in milliseconds. */
const PATIENCE = 100_000;
/** How long an order is looked for whose request or job has had no answer, in milliseconds. */
const SEARCH = 40_000;

type Found = Partial<wire.OrderRecord> | undefined;

export interface OrderCalls {
  post: () => Promise<ApiResponse<{ token: string }>>;
  readJob: (token: string) => Promise<ApiResponse<Found>>;
  /** The customer's newest order, if there is one. */
  readLast: () => Promise<ApiResponse<Found>>;
  /** Runs before anything is sent, with the id of the customer's newest order until then. */
  beforePost?: (newest: number | undefined) => Promise<unknown>;
  /** Runs as soon as a job makes the order, or its request has ended without an answer. */
  onNews?: (news: { job: string } | { lostAt: number }) => Promise<unknown>;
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
  const { post, readJob, readLast, beforePost, onNews } = calls;
  const deadline = Date.now() + PATIENCE;
  const newest = await readLast();
  // As long as nothing comes through, nothing is sent.
  if (!newest.ok && !isAnswered(newest)) return { end: 'not sent', answer: newest };
  const before = newest.ok ? newest.data?.id : undefined;

  const followJob = async (job: string) => {
    await onNews?.({ job });
    const followed = await polling.singlePoll({ job, readStatus: readJob, timeout: deadline - Date.now() });
    return followed.end === 'unknown' ? null : followed.answer;
  };

  /** Looks whether an order has come about all the same. It may do so later than anybody waits. */
  const findNewOrder = async (): Promise<Placing> => {
    const readNewOrder = async () => {
      const answer = await readLast();
      const order = answer.ok ? answer.data : undefined;
      return isOrder(order) && order.id !== before ? order : undefined;
    };
    const order =
      newest.ok &&
      (await retry(readNewOrder, { isEnough: Boolean, patience: Date.now() < deadline ? SEARCH : 0 }));
    return order ? { end: 'placed', order } : { end: 'uncertain' };
  };

  await beforePost?.(before);
  for (let posts = 1; ; posts += 1) {
    const posted = await post();
    const answer = posted.ok ? await followJob(posted.data.token) : posted;
    if (!posted.ok && !isAnswered(posted)) await onNews?.({ lostAt: Date.now() });
    if (!answer || !isAnswered(answer)) return findNewOrder();
    if (answer.ok && isOrder(answer.data)) return { end: 'placed', order: answer.data };
    if (!shouldRetry(answer) || posts === MOST_POSTS || Date.now() >= deadline) {
      return { end: 'refused', answer: answer.ok ? { ok: false, problem: 'UNREADABLE_ANSWER' } : answer };
    }
    await wait(PAUSE);
  }
};
