import type { GuestValues } from '@services/auth/normalisers';
import { lateThunk } from '../core/lateThunk';

/** What an order's confirmation needs besides the cart. */
export interface OrderArguments {
  /** The code on the back of the card that pays. */
  creditCardCode?: string;
  privacyPolicies?: boolean;
  acceptPoll?: boolean;
  /** The company that gets the bill. */
  companyId?: number;
  /** For this order alone, from a customer whose record has none. */
  userPhone?: string;
  /** The guest who orders. */
  guestUser?: GuestValues;
}

/** What the account asks of the order flow, which itself depends on the account. */
export const orderActions = {
  confirmOrder: lateThunk<[order: OrderArguments]>(),
  /** Puts the customer's quick order into the cart; then shows the menu or, without it, the cart. */
  quickOrderToCart: lateThunk<[toMenu: boolean]>(),
  getActiveOrders: lateThunk<[]>(),
};
