import type * as wire from '@wire/orders';
import { api, headers, SHORT_WAIT } from '../http/clients';
import { answerOf, polling } from '../http/polling';
import { type OrderCalls, placeOrder } from './placing';
import { type OrderToPlace, orderRequest } from './request';
import { orderUnderWay, type SentOrder } from './underWay';

interface Job {
  token: string;
}

export const readOrdersJob = <Result>({ token }: Job) =>
  api.get<Result>('/orders_job', undefined, { headers: { [headers.JOB_AUTH]: token } });

/** Starts something that takes its time, and waits for the end. */
export const postJob = async <Result>(path: string, body?: object) =>
  answerOf(await polling.poll({ start: api.post<Job>(path, body), readStatus: readOrdersJob<Result> }));

const lookUp = { timeout: SHORT_WAIT };

const getLastOrder = () => api.get<wire.OrderRecord | undefined>('/orders/last', undefined, lookUp);

export const orderService = {
  createOrder: (order: OrderToPlace, beforePost: OrderCalls['beforePost']) => {
    const body = orderRequest(order);
    return placeOrder({
      post: () => api.post<Job>('/orders', body),
      readJob: token => readOrdersJob<wire.OrderRecord | undefined>({ token }),
      readLast: getLastOrder,
      beforePost,
    });
  },

  getActiveOrders: () => api.get<wire.OrderRecord[] | undefined>('/orders/active', undefined, lookUp),
  /** The order under way that would make another one a mistake, if there is one. */
  getLastActiveOrder: () => api.get<wire.OrderRecord | undefined>('/orders/active_order', undefined, lookUp),
  getLastOrder,
  getOrders: (page: number) => api.get<wire.OrdersPage>('/orders', { page }, lookUp),
  getOrder: (id: number) => api.get<wire.OrderRecord>(`/orders/${id}`, undefined, lookUp),

  /** The order that was sent, if the backend tells of it. */
  findOrder: async (sent: SentOrder) => {
    const answer = await (sent.id === undefined ? getLastOrder() : orderService.getOrder(sent.id));
    const order = answer.ok ? answer.data : undefined;
    return order && orderUnderWay.isIt(sent, order) ? order : undefined;
  },
};
