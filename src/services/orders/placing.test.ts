import type { ApiResponse } from '../http/response';
import { type OrderCalls, placeOnce } from './placing';

type Step =
  | 'placed'
  | 'lost with an order'
  | 'lost'
  | 'refused'
  | 'service down'
  | 'made, but told as failed'
  | 'down'
  | 'slow job'
  | 'job unread';

const ok = <Data>(data: Data) => ({ ok: true as const, status: 200, data });
const noAnswer: ApiResponse<never> = { ok: false, problem: 'CONNECTION_ERROR' };
/** The answer of a proxy that couldn't reach the backend. */
const answerOfAnother: ApiResponse<never> = {
  ok: false,
  status: 502,
  problem: 'SERVER_ERROR',
  data: { message: 'Internal server error' },
};
const failed = (description: string): ApiResponse<never> => ({
  ok: false,
  status: 422,
  problem: 'REFUSED',
  data: { code: 1, description },
});

/** A backend whose newest order has the id 1, and that answers each request as the script says. */
const backendWith = (script: readonly Step[]) => {
  const orders = [{ id: 1 }];
  const jobs: (() => ApiResponse<{ id: number } | undefined>)[] = [];
  let posts = 0;
  const job = (answer: () => ApiResponse<{ id: number } | undefined>) =>
    ok({ token: String(jobs.push(answer) - 1) });
  const place = () => {
    const order = { id: orders.length + 1 };
    orders.push(order);
    return order;
  };
  const calls: OrderCalls = {
    post: async () => {
      const step = script[posts] ?? 'placed';
      posts += 1;
      if (step === 'lost with an order') place();
      if (step.startsWith('lost')) return noAnswer;
      if (step === 'refused') return failed('STORE_CLOSED');
      if (step === 'service down') return job(() => failed('SERVICE_ERROR'));
      const order = place();
      if (step === 'made, but told as failed') return job(() => failed('SERVICE_ERROR'));
      let asked = 0;
      return job(() => {
        asked += 1;
        if (step === 'job unread' && asked < 3) return answerOfAnother;
        return step === 'slow job' && asked < 5 ? noAnswer : ok(order);
      });
    },
    readJob: async token => (jobs[Number(token)]?.() ?? noAnswer) as never,
    hasSameDishes: () => true,
    readActive: async () => (script[0] === 'down' ? noAnswer : ok([])),
    readLast: async () => (script[0] === 'down' ? noAnswer : ok(orders.at(-1))) as never,
  };
  return { calls, posts: () => posts, placed: () => orders.length - 1 };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string, Step[], string, number, number]>([
  ['is placed', ['placed'], 'placed', 1, 1],
  ['may have come about when the answer is lost', ['lost with an order'], 'uncertain', 1, 1],
  ['is refused for good', ['refused', 'placed'], 'refused', 1, 0],
  ['is sent again when a service has failed it', ['service down', 'service down', 'placed'], 'placed', 3, 1],
  ['isn’t sent again when it has been made all the same', ['made, but told as failed'], 'placed', 1, 1],
  ['is given up after some attempts', Array(9).fill('service down'), 'refused', 4, 0],
  ['is waited for while the connection is gone', ['slow job'], 'placed', 1, 1],
  ['is waited for while another server answers for the backend', ['job unread'], 'placed', 1, 1],
  ['isn’t sent at all while nothing comes through', ['down'], 'not sent', 0, 0],
])('an order %s', async (_, script, end, posts, placed) => {
  const backend = backendWith(script);
  const placing = placeOnce(backend.calls);
  await jest.advanceTimersByTimeAsync(200_000);
  expect((await placing).end).toBe(end);
  expect([backend.posts(), backend.placed()]).toEqual([posts, placed]);
});
