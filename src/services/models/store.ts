import type { Weekday } from '@constants/days';

/**
 * One opening range of a weekday. The times are UTC texts on 1 January 2000 whose hour and minute are the
 * store's wall clock.
 */
export interface BusinessHours {
  id?: number;
  openingTime: string;
  closingTime: string;
}

export interface Store {
  id: number;
  name: string;
  textAddress: string;
  latitude: number;
  longitude: number;
  phone?: string;
  menuId: number;
  open: boolean;
  deliveryWaitTime: number;
  pickUpWaitTime: number;
  paymentMethods: Record<string, boolean>;
  /** All seven days, Monday first, each with its ranges by opening time. */
  businessHours: Record<Weekday, BusinessHours[]>;
}
