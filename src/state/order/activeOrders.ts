import { comesLater } from '../core/comesLater';

export const getActiveOrders = comesLater<[]>();
