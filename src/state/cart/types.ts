import { actionTypes } from '../core/actionTypes';

export const cartTypes = actionTypes('@@CART', ['UPDATE_CART_PRICES'], ['CLEAR_VALUE', 'SET_LOADING_ORDER']);
