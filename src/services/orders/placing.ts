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
/** How long an order is looked for whose request has had no answer, in milliseconds. */
const SEARCH = 40_000;

type Found = Partial<wire.OrderRecord> | undefined;

export interface OrderCalls {
  post: () => Promise<ApiResponse<{ token: string }>>;
  readJob: (token: string) => Promise<ApiResponse<Found>>;
  /** The customer's newest order, if there is one. */
  readLast: () => Promise<ApiResponse<Found>>;
  /**
   * Runs before anything is sent, with the customer's newest order until then. True if that is this very order, from an
   * earlier try: nothing is sent then.
   */
  beforePost?: (newest: wire.OrderRecord | undefined) => Promise<boolean>;
}

/** One that is `uncertain` may have been placed all the same. */
export type Placing =
  | { end: 'placed'; order: wire.OrderRecord }
  | { end: 'placed before'; order: wire.OrderRecord }
  | { end: 'refused'; answer: Failure }
  | { end: 'not sent'; answer: Failure }
  | { end: 'uncertain' };

const isOrder = (found: Found): found is wire.OrderRecord => found?.id !== undefined;

/** A job that has ended without an order can be tried again, and so can one that a service has failed. */
const shouldRetry = (answer: ApiResponse<Found>) =>
  answer.ok || getResponseError(answer).description === 'SERVICE_ERROR';

const notReached: Failure = { ok: false, problem: 'CONNECTION_ERROR' };

/**
 * Places an order, once, whatever happens on the way: it is sent again only when it is known that what was sent
 * before has come to nothing.
 */
export const placeOrder = async ({ post, readJob, readLast, beforePost }: OrderCalls): Promise<Placing> => {
  const deadline = Date.now() + PATIENCE;

  const followJob = async (job: string) => {
    const followed = await polling.singlePoll({ job, readStatus: readJob, timeout: deadline - Date.now() });
    return followed.end === 'running' ? null : followed.answer;
  };

  /** Looks whether a request whose answer was lost has brought an order. It may do so later than anybody waits. */
  const findNewOrder = async (before: ApiResponse<Found>): Promise<Placing> => {
    if (!before.ok) return { end: 'uncertain' };
    const readNewOrder = async () => {
      const answer = await readLast();
      const order = isAnswered(answer) && answer.ok ? answer.data : undefined;
      return isOrder(order) && order.id !== before.data?.id ? order : undefined;
    };
    const order = await retry(readNewOrder, { isEnough: Boolean, patience: SEARCH });
    return order ? { end: 'placed', order } : { end: 'uncertain' };
  };

  const newest = await readLast();
  // As long as nothing comes through, nothing is sent.
  if (!isAnswered(newest)) return { end: 'not sent', answer: newest.ok ? notReached : newest };
  const last = newest.ok && isOrder(newest.data) ? newest.data : undefined;
  if ((await beforePost?.(last)) && last) return { end: 'placed before', order: last };
  for (let posts = 1; ; posts += 1) {
    const posted = await post();
    if (!isAnswered(posted)) return findNewOrder(newest);
    const answer = posted.ok ? await followJob(posted.data.token) : posted;
    if (!answer) return { end: 'uncertain' };
    if (answer.ok && isOrder(answer.data)) return { end: 'placed', order: answer.data };
    if (!shouldRetry(answer) || posts === MOST_POSTS || Date.now() >= deadline) {
      return { end: 'refused', answer: answer.ok ? { ok: false, problem: 'UNREADABLE_ANSWER' } : answer };
    }
    await wait(PAUSE);
  }
};
