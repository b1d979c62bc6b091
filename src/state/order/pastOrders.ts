import type { ApiResponse } from '@services/http/response';
import type { Order } from '@services/models/order';
import { orderService } from '@services/orders';
import { normalizeOrder, normalizePastOrders } from '@services/orders/normalize';
import { profile } from '../auth/account/profile';
import type { Thunk } from '../core/actions';
import { tellFailure } from '../dialog/failures';
import { orderFetches, orderSlice } from './slice';

const { SET_QUICK_ORDER, SET_QUICK_ORDER_LOADING_ID } = orderSlice.actions;

const getPage =
  (page: number): Thunk<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      orderFetches.GET_PAST_ORDERS({
        service: orderService.getOrders,
        payload: page,
        // If the list was reloaded meanwhile, this page no longer fits it.
        isAbandoned: () => page > 1 && getState().order.pastOrders.nextPage !== page,
        successSelector: ({ data }) => {
          const { orders, nextPage } = normalizePastOrders(data);
          return { orders: page > 1 ? [...getState().order.pastOrders.orders, ...orders] : orders, nextPage };
        },
      }),
    );

/** Loads the first page of completed orders. */
export const getPastOrders = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().auth.currentUser) await dispatch(getPage(1));
};

/** Loads the next page of completed orders. */
export const getMorePastOrders = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { pastOrders, pastOrdersLoading } = getState().order;
  if (pastOrders.nextPage && !pastOrdersLoading) await dispatch(getPage(pastOrders.nextPage));
};

/** Loads the quick order, which the customer can repeat with a single press. */
export const getQuickOrder = (): Thunk<Promise<ApiResponse | null>> => async (dispatch, getState) => {
  const id = getState().auth.currentUser?.quickOrderId;
  if (!id || getState().order.quickOrder?.id === id) return null;
  return dispatch(
    orderFetches.GET_ORDER({
      service: orderService.getOrder,
      payload: id,
      successSelector: ({ data }) => normalizeOrder(data),
    }),
  );
};

/** Makes a past order the quick order. */
export const defineAsQuickOrder =
  (order: Order): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getState().order.quickOrder;
    dispatch(SET_QUICK_ORDER_LOADING_ID(order.id));
    dispatch(SET_QUICK_ORDER(order));
    const answer = await dispatch(profile.updateUser({ quickOrderId: order.id }));
    if (answer?.ok === false) dispatch(SET_QUICK_ORDER(before));
    dispatch(tellFailure(answer));
    dispatch(SET_QUICK_ORDER_LOADING_ID(null));
  };
