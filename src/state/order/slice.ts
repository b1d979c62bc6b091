import { createSlice } from '@reduxjs/toolkit';
import type { Order } from '@services/models/order';
import { completeState } from '../core/completeState';

interface OrderValues {
  activeOrders: readonly Order[];
  newOrder: Order | null;
  quickOrder: Order | null;
}

const initialState = completeState<OrderValues>({ activeOrders: [], newOrder: null, quickOrder: null });

export const orderSlice = createSlice({ name: '@@ORDER', initialState, reducers: {} });
