import { actionTypes } from '../core/actionTypes';

export const paymentTypes = actionTypes(
  '@@PAYMENT',
  [],
  ['LOG_SUCCESSFUL_PAYMENT', 'SET_PAYMENT_METHOD', 'SET_GUEST_CARD_DETAILS', 'SET_TOKENIZE_CARD'],
);
