/*
 * Describes the addresses, cards and companies of a user. The schemas for addresses and companies
 * refuse unknown keys, and a saved record is the new one plus its id.
 */
import { z } from 'zod';

/**
 * Accepts numbers and plain decimal text: "-33.45" passes, but "", ".5" and "1e3" don't.
 */
const coordinate = z.union([z.number(), z.string().regex(/^-?\d+(\.\d+)?$/)]);

export const addressKinds = ['home', 'work', 'couple', 'other'] as const;

export const newAddress = z.strictObject({
  kind: z.enum(addressKinds),
  text_address: z.string().min(1),
  full_address: z.string().optional(),
  apartment_details: z.string().optional(),
  dispatch_note: z.string().optional(),
  latitude: coordinate,
  longitude: coordinate,
});

export const savedAddress = newAddress.extend({ id: z.int() });

export const cardKinds = [
  'Visa',
  'MasterCard',
  'AmericanExpress',
  'Discovery',
  'RedCompra',
  'Unknown',
] as const;

export interface SavedCard {
  id: number;
  /**
   * Kept as text, because a number would lose leading zeros.
   */
  last_digits: string;
  kind: (typeof cardKinds)[number];
}

export const newCompany = z.strictObject({
  name: z.string().min(1),
  identification_type: z.string().min(1),
  identification_number: z.string().min(1),
  phone: z.string(),
  fax_number: z.string().optional(),
  trade_name: z.string().optional(),
  email: z.email(),
  active: z.boolean().optional(),
  text_address: z.string().optional(),
  city: z.string().optional(),
  postcode: z.string().optional(),
});

export const company = newCompany.extend({ id: z.int() });

/**
 * Derived from the schema, so the type and the check can't drift apart.
 */
export type SavedAddress = z.infer<typeof savedAddress>;
export type Company = z.infer<typeof company>;
