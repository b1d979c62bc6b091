import { orderStatus } from '@constants/orders';
import { deliveryService } from '@services/delivery';
import { normalizeStore } from '@services/delivery/normalizeStore';
import type { Order } from '@services/models/order';
import { orderService } from '@services/orders';
import { normalizeActiveOrders, normalizeOrder } from '@services/orders/normalize';
import { sentOrders } from '@services/orders/sentOrders';
import { isReplaced } from '@services/orders/status';
import type { Thunk } from '../core/actions';
import { getPastOrders } from './pastOrders';
import { orderFetches, orderSlice } from './slice';

const { UPDATE_ORDER_STORES, SET_CANCELED_ORDER } = orderSlice.actions;

const loadStores =
  (orders: readonly Order[]): Thunk =>
  (dispatch, getState) => {
    const { stores } = getState().order;
    const wanted = new Map(orders.map(({ storeId, dispatchMethod }) => [storeId, dispatchMethod]));
    for (const [storeId, dispatchMethod] of wanted) {
      if (storeId === undefined || stores.some(({ id }) => id === storeId)) continue;
      deliveryService.getStoreById(storeId).then(answer => {
        if (answer.ok) dispatch(UPDATE_ORDER_STORES(normalizeStore(answer.data, dispatchMethod)));
      });
    }
  };

/** Tells the customer if one of these orders was cancelled. They may have been delivered instead. */
export const tellCanceled =
  (orders: readonly Pick<Order, 'id'>[]): Thunk =>
  dispatch => {
    for (const { id } of orders) {
      orderService.getOrder(id).then(answer => {
        if (answer.ok && answer.data.status === orderStatus.CANCELED) {
          dispatch(SET_CANCELED_ORDER(normalizeOrder(answer.data)));
        }
      });
    }
  };

/** Removes the notice of a cancelled order, which the customer has read. The next start doesn't tell it again. */
export const endCanceledNotice =
  (id: number): Thunk =>
  dispatch => {
    dispatch(SET_CANCELED_ORDER(null));
    sentOrders.forget({ id });
  };

/** Loads the active orders and their stores. */
export const getActiveOrders = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (!getState().auth.currentUser) return;
  const before = getState().order.activeOrders;
  await dispatch(
    orderFetches.GET_ACTIVE_ORDERS({
      service: orderService.getActiveOrders,
      successSelector: ({ data }) => normalizeActiveOrders(data),
      injections: {
        withPostSuccess: () => {
          const { activeOrders } = getState().order;
          dispatch(loadStores(activeOrders));
          const left = before.filter(order => !activeOrders.some(({ id }) => id === order.id));
          if (left.length === 0) return;
          dispatch(getPastOrders());
          // The customer only knows the order that has taken the place of an unpaid one.
          dispatch(tellCanceled(left.filter(order => !isReplaced(order, [...before, ...activeOrders]))));
        },
      },
    }),
  );
};
