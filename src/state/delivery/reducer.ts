import type { Store } from '@services/models/store';
import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

interface DeliveryValues {
  selectedStore: Store | null;
}

const initialState = completeState<DeliveryValues>({ selectedStore: null });

export type DeliveryState = typeof initialState;

export const deliveryReducer = sliceReducer({ initialState });
