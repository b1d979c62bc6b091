import type { DeliveryType } from '@constants/delivery';
import { createSlice } from '@reduxjs/toolkit';
import type { Store } from '@services/models/store';
import { putting } from '../core/reducers';

interface DeliveryState {
  /** The store that prepares the order. */
  readonly selectedStore: Store | null;
  /** Empty until one is chosen. */
  readonly deliveryType: DeliveryType | '';
}

const initialState: DeliveryState = { selectedStore: null, deliveryType: '' };

const put = putting<DeliveryState>();

export const deliverySlice = createSlice({
  name: '@@DELIVERY',
  initialState,
  reducers: {
    SET_STORE: put('selectedStore'),
    SET_DELIVERY_TYPE: put('deliveryType'),
  },
});
