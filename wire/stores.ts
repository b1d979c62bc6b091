import { z } from 'zod';
import type { Country, DispatchMethod, PaymentMethod, Weekday } from './sets';
import { dispatchTypes } from './sets';

const coordinate = (limit: number) =>
  z
    .string()
    .regex(/^-?\d+(\.\d+)?$/, 'must be a number')
    .transform(Number)
    .refine(value => Math.abs(value) <= limit, 'is on no map');

export const position = z.strictObject({ latitude: coordinate(90), longitude: coordinate(180) });

export const addressedPosition = position.extend({ formatted_address: z.string().optional() });

/** The query for a store. This is the only call that accepts all dispatch types. */
export const storeQuery = z.strictObject({ dispatch_method: z.enum(dispatchTypes).optional() });

/** Opening hours. Only the hour and the minute of the times matter, and they are in the store's local time. */
export interface BusinessHours {
  id: number;
  day: Weekday;
  dispatch_method: DispatchMethod;
  opening_time: string;
  closing_time: string;
}

export interface Store {
  id: number;
  name: string;
  text_address: string;
  latitude: string;
  longitude: string;
  phone: string;
  country: Country;
  menu_id: number;
  zendesk_id: string;
  /** Whether the store is open for the dispatch type of the request, or for both if it has none. */
  open: boolean;
  delivery_open: boolean;
  pick_up_open: boolean;
  delivery_wait_time: number;
  pick_up_wait_time: number;
  future_orders_enabled: boolean;
  order_method: 'both' | 'neither' | DispatchMethod;
  external_delivery: boolean;
  external_delivery_company: 'deelivers' | 'pidepaya' | 'pedidos_ya' | 'two_go';
  payment_methods: Partial<Record<PaymentMethod, boolean>>;
  business_hours: BusinessHours[];
}

export interface PublicSpace {
  id: number;
  name: string;
  text_address: string;
  latitude: string;
  longitude: string;
  /** Whether customers wait there in their car. */
  ziduruvar: boolean;
  delivery_instructions: string;
  /** The stores that serve the place. The first one prepares the orders. */
  stores?: Store[];
}
