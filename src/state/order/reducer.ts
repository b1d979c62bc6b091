import type { Order } from '@services/models/order';
import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

interface OrderValues {
  activeOrders: readonly Order[];
  newOrder: Order | null;
  quickOrder: Order | null;
}

const initialState = completeState<OrderValues>({ activeOrders: [], newOrder: null, quickOrder: null });

export type OrderState = typeof initialState;

export const orderReducer = sliceReducer({ initialState });
