import type { GuestValues } from '@services/auth/normalisers';
import { comesLater } from '../core/comesLater';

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

export const confirmOrder = comesLater<[order: OrderArguments]>();
