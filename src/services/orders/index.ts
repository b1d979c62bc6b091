import type * as wire from '@wire/orders';
import { api, headers, lookUp } from '../http/clients';
import { answerOf, hasEnded, isForgotten, polling } from '../http/polling';
import { isRefusedFor, withBody } from '../http/response';
import { isOrder, type OrderCalls, placeOrder } from './placing';
import { type OrderToPlace, orderRequest } from './request';
import { isNewOrder, type OrderUnderWay } from './underWay';

interface Job {
  token: string;
}

export const readOrdersJob = <Result>({ token }: Job) =>
  api.get<Result | undefined>('/orders_job', undefined, {
    headers: { [headers.JOB_AUTH]: token },
    answer: 'optional',
  });

/** Starts something that takes its time, and waits for the end. */
export const postJob = async <Result>(path: string, body?: object) =>
  withBody(
    answerOf(await polling.poll({ start: api.post<Job>(path, body), readStatus: readOrdersJob<Result> })),
  );

const lookUpPerhaps = { ...lookUp, answer: 'optional' } as const;

const getLastOrder = () => api.get<wire.OrderRecord | undefined>('/orders/last', undefined, lookUpPerhaps);

const readOrderJob = (token: string) => readOrdersJob<wire.OrderRecord>({ token });

/** How long a request may still bring an order once it has ended without an answer, in milliseconds. */
const MAY_COME = 100_000;
/** After which nobody waits for a job any more, in milliseconds. */
const JOB_LASTS = 10 * 60_000;

/** What the backend tells of an order that was sent: its record, that there is none, or nothing that can be relied on. */
export type Sighting = wire.OrderRecord | 'none' | 'unknown';

const findAsNewest = async (sent: OrderUnderWay): Promise<Sighting> => {
  const answer = await getLastOrder();
  if (!answer.ok) return 'unknown';
  if (answer.data && isNewOrder(sent, answer.data)) return answer.data;
  return Date.now() - (sent.lostAt ?? sent.sentAt) < MAY_COME ? 'unknown' : 'none';
};

const findByJob = async (token: string, sent: OrderUnderWay): Promise<Sighting> => {
  const answer = await readOrderJob(token);
  if (hasEnded(answer) && !isForgotten(answer)) {
    return answer.ok && isOrder(answer.data) ? answer.data : 'none';
  }
  const isRunning = answer.ok && Date.now() - sent.sentAt < JOB_LASTS;
  return isRunning ? 'unknown' : findAsNewest(sent);
};

export const orderService = {
  createOrder: (order: OrderToPlace, hooks: Pick<OrderCalls, 'beforePost' | 'onNews'>) => {
    const body = orderRequest(order);
    return placeOrder({
      post: () => api.post<Job>('/orders', body),
      readJob: readOrderJob,
      readLast: getLastOrder,
      ...hooks,
    });
  },

  getActiveOrders: () => api.get<wire.OrderRecord[] | undefined>('/orders/active', undefined, lookUpPerhaps),
  /** The order under way that would make another one a mistake, if there is one. */
  getLastActiveOrder: () =>
    api.get<wire.OrderRecord | undefined>('/orders/active_order', undefined, lookUpPerhaps),
  getLastOrder,
  getOrders: (page: number) => api.get<wire.OrdersPage>('/orders', { page }, lookUp),
  getOrder: (id: number) => api.get<wire.OrderRecord>(`/orders/${id}`, undefined, lookUp),

  /** Looks once what has become of an order that was sent. */
  find: async (sent: OrderUnderWay): Promise<Sighting> => {
    if (sent.id !== undefined) {
      const answer = await orderService.getOrder(sent.id);
      if (answer.ok) return answer.data;
      return isRefusedFor(answer, 'NOT_FOUND') ? 'none' : 'unknown';
    }
    return sent.job ? findByJob(sent.job, sent) : findAsNewest(sent);
  },
};
