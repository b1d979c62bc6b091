import { isRecord } from '@utils/records';
import type * as wire from '@wire/orders';
import { getResponseError } from '../apiErrors';
import type { ApiResponse, Failure } from '../http/response';

/** How often one confirmation may be sent at most. */
const MOST_POSTS = 4;
/** Between two attempts to find out, in milliseconds. */
const PAUSE = 2000;
/** How often an order has to be missing until it is sure that none has come about. */
const LOOKS = 5;
/** How long the customer waits for certainty, in milliseconds. */
const PATIENCE = 100_000;
/** Asks for the state of a job that still runs, in milliseconds. */
const JOB_INTERVAL = 1000;
const JOB_RUNS = 204;

type Found = Partial<wire.OrderRecord> | undefined;

export interface OrderCalls {
  post: () => Promise<ApiResponse<{ token: string }>>;
  readJob: (token: string) => Promise<ApiResponse<Found>>;
  /** The customer's newest order, if there is one. */
  readLast: () => Promise<ApiResponse<Found>>;
}

/** One that is `uncertain` may have been placed all the same. */
export type Placing =
  | { end: 'placed'; order: wire.OrderRecord }
  | { end: 'refused'; answer: Failure }
  | { end: 'uncertain' };

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

const isOrder = (found: Found): found is wire.OrderRecord => found?.id !== undefined;

/** Without an answer from the backend itself nobody knows what has become of a request. */
const isAnswered = ({ status = 0, data }: ApiResponse) => status !== 0 && (status < 500 || isRecord(data));

/** A job that has ended without an order can be tried again, and so can one that a service has failed. */
const mayTryAgain = (answer: ApiResponse<Found>) =>
  answer.ok || getResponseError(answer).description === 'SERVICE_ERROR';

const notReached: Failure = { ok: false, problem: 'CONNECTION_ERROR' };

/**
 * Places an order, once, whatever happens on the way: it is sent again only when it is known that what was sent
 * before has come to nothing.
 */
export const placeOrder = async ({ post, readJob, readLast }: OrderCalls): Promise<Placing> => {
  const deadline = Date.now() + PATIENCE;
  const hasTime = () => Date.now() < deadline;

  const followJob = async (token: string) => {
    while (hasTime()) {
      const answer = await readJob(token);
      if (isAnswered(answer) && answer.status !== JOB_RUNS) return answer;
      await wait(JOB_INTERVAL);
    }
    return null;
  };

  /** Looks whether a request whose answer was lost has brought an order. */
  const findNewOrder = async (before: ApiResponse<Found>): Promise<Placing> => {
    let misses = 0;
    while (before.ok && hasTime()) {
      const answer = await readLast();
      if (isAnswered(answer) && answer.ok) {
        const order = answer.data;
        if (isOrder(order) && order.id !== before.data?.id) return { end: 'placed', order };
        misses += 1;
        if (misses === LOOKS) return { end: 'refused', answer: notReached };
      }
      await wait(PAUSE);
    }
    return { end: 'uncertain' };
  };

  const newest = await readLast();
  // As long as nothing comes through, nothing is sent.
  if (!isAnswered(newest)) return { end: 'refused', answer: newest.ok ? notReached : newest };
  for (let posts = 1; ; posts += 1) {
    const posted = await post();
    if (!isAnswered(posted)) return findNewOrder(newest);
    const answer = posted.ok ? await followJob(posted.data.token) : posted;
    if (!answer) return { end: 'uncertain' };
    if (answer.ok && isOrder(answer.data)) return { end: 'placed', order: answer.data };
    if (!mayTryAgain(answer) || posts === MOST_POSTS || !hasTime()) {
      return { end: 'refused', answer: answer.ok ? { ok: false, problem: 'UNREADABLE_ANSWER' } : answer };
    }
    await wait(PAUSE);
  }
};
