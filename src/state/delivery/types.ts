import { actionTypes } from '../core/actionTypes';

export const deliveryTypes = actionTypes('@@DELIVERY', [], ['SET_STORE', 'SET_DELIVERY_TYPE']);
