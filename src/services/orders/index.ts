import type * as wire from '@wire/orders';
import { api, headers } from '../http/clients';
import { type JobEnd, polling } from '../http/polling';
import type { ApiResponse } from '../http/response';
import { placeOrder } from './placing';
import { type OrderToPlace, orderRequest } from './request';

interface Job {
  token: string;
}

export const readOrdersJob = <Result>({ token }: Job) =>
  api.get<Result>('/orders_job', undefined, { headers: { [headers.JOB_AUTH]: token } });

/** What has still not ended when the waiting time is over counts as failed. */
export const outcomeOf = <Result>(job: JobEnd<Result>): ApiResponse<Result> =>
  job.end === 'running' ? { ok: false, problem: 'TIMEOUT_ERROR' } : job.answer;

/** Starts something that takes its time, and waits for the end. */
export const postJob = async <Result>(path: string, body?: object) =>
  outcomeOf(await polling.poll({ start: api.post<Job>(path, body), readStatus: readOrdersJob<Result> }));

const getLastOrder = () => api.get<wire.OrderRecord | undefined>('/orders/last');

export const orderService = {
  createOrder: (order: OrderToPlace) => {
    const body = orderRequest(order);
    return placeOrder({
      post: () => api.post<Job>('/orders', body),
      readJob: token => readOrdersJob<wire.OrderRecord | undefined>({ token }),
      readLast: getLastOrder,
    });
  },

  getActiveOrders: () => api.get<wire.OrderRecord[] | undefined>('/orders/active'),
  /** The order under way that would make another one a mistake, if there is one. */
  getLastActiveOrder: () => api.get<wire.OrderRecord | undefined>('/orders/active_order'),
  getLastOrder,
  getOrders: (page: number) => api.get<wire.OrdersPage>('/orders', { page }),
  getOrder: (id: number) => api.get<wire.OrderRecord>(`/orders/${id}`),
};
