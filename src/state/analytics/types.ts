import { actionTypes } from '../core/actionTypes';

export const analyticsTypes = actionTypes('@@ANALYTICS', [], ['LOG_EVENT', 'BEGIN_CHECKOUT']);
