import { waits } from '@constants/orders';
import type * as wire from '@wire/orders';
import { api, headers, lookUp } from '../http/clients';
import { answerOf, hasEnded, isForgotten, polling } from '../http/polling';
import { isRefusedFor, withBody } from '../http/response';
import { isMadeOf } from './dishes';
import type { OrderLookup } from './nextStep';
import { isOrder, type OrderCalls, placeOnce } from './placing';
import { type OrderToPlace, orderRequest } from './request';
import type { SentOrder } from './sentOrders';

interface Job {
  token: string;
}

export const readOrdersJob = <Result>({ token }: Job) =>
  api.get<Result | undefined>('/orders_job', undefined, {
    headers: { [headers.JOB_AUTH]: token },
    answer: 'optional',
  });

/** Starts a job at the backend, and waits until it has ended. */
export const postJob = async <Result>(path: string, body?: object) =>
  withBody(
    answerOf(await polling.poll({ start: api.post<Job>(path, body), readStatus: readOrdersJob<Result> })),
  );

const lookUpPerhaps = { ...lookUp, answer: 'optional' } as const;

const getLastOrder = () => api.get<wire.OrderRecord | undefined>('/orders/last', undefined, lookUpPerhaps);

const getActiveOrders = () =>
  api.get<wire.OrderRecord[] | undefined>('/orders/active', undefined, lookUpPerhaps);

const readOrderJob = (token: string) => readOrdersJob<wire.OrderRecord>({ token });

interface Search {
  /** The id of the customer who is signed in. The backend shows an order only to the customer who placed it. */
  userId: number | undefined;
  /** The ids of the other orders that this device has sent. */
  otherIds: readonly (number | undefined)[];
}

/**
 * Whether so much time has passed since then. If the device's clock was set back meanwhile, the time counts as passed:
 * the wait could last for days otherwise.
 */
const hasPassed = (since: number, milliseconds: number) =>
  Date.now() < since || Date.now() > since + milliseconds;

/**
 * Whether a record could belong to an order whose id is unknown: it must be newer than the customer's previous order,
 * and have the same dishes.
 */
const couldBeRecordOf = ({ id, before, prices }: SentOrder, order: wire.OrderRecord) =>
  id === undefined && before !== undefined && order.id > before && isMadeOf(order, prices.items);

/** Whether a record belongs to an order that this device has sent, as far as the device can tell by itself. */
export const isRecordOf = (sent: SentOrder, order: wire.OrderRecord) =>
  sent.id === order.id || couldBeRecordOf(sent, order);

/** Searches the customer's newest orders for one whose id is unknown. */
const findAmongNewest = async (sent: SentOrder, { otherIds }: Search): Promise<OrderLookup> => {
  const { before, request, sentAt } = sent;
  if (before === undefined) return 'unknown';
  const hasSameDishes = (order: wire.OrderRecord) =>
    !otherIds.includes(order.id) && couldBeRecordOf(sent, order);
  const newest = await getLastOrder();
  if (!newest.ok) return 'unknown';
  if (newest.data && hasSameDishes(newest.data)) return newest.data;
  if (newest.data && newest.data.id > before) {
    const active = await getActiveOrders();
    if (!active.ok) return 'unknown';
    const order = active.data?.find(hasSameDishes);
    if (order) return order;
  }
  const lostAt = request && 'lostAt' in request ? request.lostAt : sentAt;
  return hasPassed(lostAt, waits.lostRequest) ? 'none' : 'unknown';
};

/** Finds an order by the job that creates it. If the job can't be read, the order may still be created. */
const findByJob = async (token: string, sent: SentOrder, search: Search): Promise<OrderLookup> => {
  const answer = await readOrderJob(token);
  if (isForgotten(answer)) return findAmongNewest(sent, search);
  if (!hasEnded(answer)) return 'unknown';
  if (!answer.ok || !isOrder(answer.data)) return 'none';
  // The job's answer shows the order as it was created. Its store may have cancelled it since.
  const seen = await findById(answer.data.id);
  // Somebody else's record can't be read, but their job can.
  return seen === 'none' ? answer.data : seen;
};

const findById = async (id: number): Promise<OrderLookup> => {
  const answer = await orderService.getOrder(id);
  if (answer.ok) return answer.data;
  return isRefusedFor(answer, 'NOT_FOUND') ? 'none' : 'unknown';
};

export const orderService = {
  createOrder: (order: OrderToPlace, hooks: Pick<OrderCalls, 'beforePost' | 'onNews'>) => {
    const body = orderRequest(order);
    return placeOnce({
      post: () => api.post<Job>('/orders', body),
      readJob: readOrderJob,
      readLast: getLastOrder,
      readActive: getActiveOrders,
      hasSameDishes: found => isMadeOf(found, order.lines),
      ...hooks,
    });
  },

  getActiveOrders,
  /** Reads the order under way that makes the app ask before another one is placed. */
  getLastActiveOrder: () =>
    api.get<wire.OrderRecord | undefined>('/orders/active_order', undefined, lookUpPerhaps),
  getLastOrder,
  getOrders: (page: number) => api.get<wire.OrdersPage>('/orders', { page }, lookUp),
  getOrder: (id: number) => api.get<wire.OrderRecord>(`/orders/${id}`, undefined, lookUp),

  /** Asks the backend once for the state of an order that this device has sent. */
  find: async (sent: SentOrder, search: Search): Promise<OrderLookup> => {
    const { id, request, sentAt, userId } = sent;
    const isOwn = userId === search.userId;
    const find = () => {
      if (id !== undefined) return findById(id);
      if (request && 'job' in request) return findByJob(request.job, sent, search);
      return isOwn ? findAmongNewest(sent, search) : 'none';
    };
    const seen = await find();
    // A guest may have signed in since, or corrected the e-mail address, and then counts as somebody else.
    const isHidden = !isOwn && typeof seen === 'string' && !hasPassed(sentAt, waits.othersOrder);
    return isHidden ? 'hidden' : seen;
  },
};
