import type { DeliveryType } from '@constants/delivery';
import type { Store } from '@services/models/store';
import { completeState } from '../core/completeState';
import { onReadValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { deliveryTypes } from './types';

interface DeliveryValues {
  /** The store that prepares the order. */
  selectedStore: Store | null;
  /** Empty until one is chosen. */
  deliveryType: DeliveryType | '';
}

const initialState = completeState<DeliveryValues, 'selectedStore' | 'deliveryType'>(
  { selectedStore: null, deliveryType: '' },
  ['selectedStore', 'deliveryType'],
);

export type DeliveryState = typeof initialState;

export const deliveryReducer = sliceReducer({
  initialState,
  handlers: {
    [deliveryTypes.SET_STORE]: onReadValue,
    [deliveryTypes.SET_DELIVERY_TYPE]: onReadValue,
  },
});
