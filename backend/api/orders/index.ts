import { newOrder, type OrdersPage, orderPage } from '../../../wire/orders';
import { customer } from '../../core/access';
import type { Area } from '../../core/area';
import { endpoint } from '../../core/endpoint';
import { found } from '../../core/refusal';
import type { World } from '../../core/world';
import { isOver, isUnpaid } from '../../rules/orderSteps';
import type { User } from '../../state/people';
import { createOrder } from './create';
import { advance } from './progress';
import { orderRecord } from './record';
import { changeableOrders } from './switches';

const ORDERS_PER_PAGE = 10;

const ordersOf = ({ orders }: World, user: User) => orders.list.filter(({ user_id }) => user_id === user.id);

export const ordersArea: Area = {
  endpoints: [
    endpoint({
      method: 'POST',
      path: '/orders',
      access: customer,
      body: newOrder,
      answer: ({ user, body, job, ...scene }) =>
        job('orders', () => orderRecord(scene, createOrder(scene, user, body))),
    }),
    endpoint({
      method: 'GET',
      path: '/orders',
      access: customer,
      query: orderPage,
      answer({ user, query, ...scene }): OrdersPage {
        const past = ordersOf(scene.world, user).filter(isOver);
        const end = query.page * ORDERS_PER_PAGE;
        return {
          page: past.slice(end - ORDERS_PER_PAGE, end).map(order => orderRecord(scene, order)),
          next_page: end < past.length ? query.page + 1 : null,
        };
      },
    }),
    endpoint({
      method: 'GET',
      path: '/orders/active',
      access: customer,
      answer: ({ user, ...scene }) =>
        ordersOf(scene.world, user)
          .filter(order => !isOver(order))
          .map(order => orderRecord(scene, order)),
    }),
    endpoint({
      method: 'GET',
      path: '/orders/active_order',
      access: customer,
      answer({ user, ...scene }) {
        const order = ordersOf(scene.world, user).find(one => !isOver(one) && !isUnpaid(one));
        return order && orderRecord(scene, order);
      },
    }),
    endpoint({
      method: 'GET',
      path: '/orders/last',
      access: customer,
      answer({ user, ...scene }) {
        const [order] = ordersOf(scene.world, user);
        return order && orderRecord(scene, order);
      },
    }),
    endpoint({
      method: 'GET',
      path: '/orders/:id',
      access: customer,
      answer: ({ user, params, ...scene }) =>
        orderRecord(
          scene,
          found(
            ordersOf(scene.world, user).find(({ id }) => id === params.id),
            'order',
          ),
        ),
    }),
  ],
  changeables: [changeableOrders],
  tick(scene) {
    for (const order of scene.world.orders.list) advance(scene, order);
  },
};
