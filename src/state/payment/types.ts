import { actionTypes } from '../core/actionTypes';

export const paymentTypes = actionTypes('@@PAYMENT', [], ['LOG_SUCCESSFUL_PAYMENT']);
