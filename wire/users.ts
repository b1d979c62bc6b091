/*
 * Checks what is sent about users, their addresses, companies, cards and devices, and types the
 * records that come back. The schemas are strict, so an unknown key fails the parse; only a
 * guest's address is open to other keys. Addresses and companies each have a base schema without
 * an id, which is extended with one for the saved form. The interfaces exist only at compile time
 * and check nothing when data arrives.
 */
import { z } from 'zod';
import { latitude, longitude } from './coordinates';

/**
 * `as const` keeps the literal values, which `z.enum` needs to infer a union instead of `string`.
 */
export const addressKinds = ['home', 'work', 'couple', 'other'] as const;

export const newAddress = z.strictObject({
  kind: z.enum(addressKinds),
  text_address: z.string().min(1),
  full_address: z.string().optional(),
  apartment_details: z.string().optional(),
  dispatch_note: z.string().optional(),
  latitude,
  longitude,
});

/**
 * Stays strict after the extension and requires the id, while `newAddress` refuses an object that
 * has one.
 */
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
  last_digits: string;
  kind: (typeof cardKinds)[number];
}

/**
 * The phone is free text here and may be empty, unlike the `phone` schema that the user forms
 * share.
 */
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

export type SavedAddress = z.infer<typeof savedAddress>;
export type Company = z.infer<typeof company>;

/** A user's record in the backend's answers. */
export interface UserRecord {
  id: number;
  external_id: string;
  guest: boolean;
  email: string;
  name: string;
  phone: string | null;
  birthdate: string | null;
  subscription: boolean;
  accept_poll: boolean;
  accept_privacy_policies: boolean;
  /**
   * Has no id, so it can't be matched to a saved address by id.
   */
  address: Omit<SavedAddress, 'id'> | null;
  company: Company | null;
  total_points: number;
  total_exp_points: number;
  loyalty_level: number;
  subscription_at?: string;
  points?: { created_at: string }[];
  invitation_code: string;
  used_code: number | string | null;
  quick_order_id: number | null;
}

/**
 * Capitals are allowed here. `signUp` adds its own check on a copy, which leaves this schema as it
 * is for the other forms.
 */
const email = z.email();
/**
 * Spaces and dashes fail. Calling code 34 with nine digits makes 11, and 351 with nine makes 12.
 */
const phone = z.string().regex(/^\+\d{11,12}$/, 'expected "+" with calling code and number');

/** Whether a date such as "15/05/1990" exists. */
const isRealDate = (date: string) =>
  /^\d\d\/\d\d\/\d{4}$/.test(date) && z.iso.date().safeParse(date.split('/').reverse().join('-')).success;

/**
 * `lowercase()` only checks: an address with capitals is refused, not converted, so the caller
 * must convert it before. The birthdate may be absent or empty. Otherwise its parts are reversed
 * for the ISO check: "31/02/1990" becomes "1990-02-31" and fails, because that day does not exist.
 */
export const signUp = z.strictObject({
  user: z.strictObject({
    email: email.lowercase(),
    name: z.string().min(1),
    password: z.string(),
    phone,
    birthdate: z
      .string()
      .refine(date => date === '' || isRealDate(date), 'expected DD/MM/YYYY')
      .optional(),
    accepted: z.boolean().optional(),
  }),
});

/**
 * Each field of `user` may be left out, so a caller sends only what changes, but `user` itself is
 * required. The birthdate is in ISO form here, "1990-05-15", not "15/05/1990" as in `signUp`.
 * Device information is all or nothing: if present, it needs its four fields.
 */
export const userUpdate = z.strictObject({
  user: z.strictObject({
    name: z.string().min(1).optional(),
    birthdate: z.iso.date().optional(),
    accept_poll: z.boolean().optional(),
    phone: phone.optional(),
    email: email.optional(),
    password: z.string().optional(),
    quick_order_id: z.int().optional(),
    subscription_attributes: z.strictObject({ accepted: z.boolean().optional() }).optional(),
    device_information: z
      .strictObject({
        advertising_id: z.string(),
        device_id: z.string(),
        platform: z.enum(['android', 'ios']),
        app_tracking_transparency: z.string(),
      })
      .optional(),
  }),
});

export const newsletterChoice = z.strictObject({
  subscription: z.strictObject({ accepted: z.boolean(), email }),
});

/**
 * The loose address keeps whatever keys it gets and checks none of them, so `newAddress` does not
 * apply here.
 */
export const newGuest = z.strictObject({
  user: z.strictObject({
    name: z.string().min(1),
    email,
    phone,
    newsletter_subscription: z.boolean().optional(),
    accept_poll: z.boolean().optional(),
    privacy_policies: z.boolean().optional(),
  }),
  /** The app's active address, with all its fields. */
  address: z.looseObject({}).optional(),
});

/**
 * The token may be null, but its key must be present.
 */
export const deviceToken = z.strictObject({
  device_type: z.enum(['android', 'ios']),
  device_token: z.string().nullable(),
});

export const goneDeviceToken = z.strictObject({ device_token: z.string().nullable() });

/**
 * The year comes first: "2712" is December 2027, while "1227" fails because 27 is no month. Spaces
 * must be removed from the card number before the check.
 */
export const cardForm = z.strictObject({
  card: z.strictObject({
    card_number: z.string().regex(/^\d{12,19}$/, 'expected digits only'),
    expiry_date: z.string().regex(/^\d\d(0[1-9]|1[0-2])$/, 'expected year and month, "2712"'),
  }),
});

export interface UsedCoupon {
  id: number;
  code: string;
  discount: number;
  value: number;
  /**
   * A missing category is `false`, not null, so a comparison with null does not find it.
   */
  category: string | false;
  kind: 'percentage' | 'amount';
}

export interface UsedCouponsPage {
  page: UsedCoupon[];
  next_page: number | null;
}

/** What the former system or an unfinished registration knows about an e-mail address. */
export interface KnownAccount {
  name: string;
  cognito_status: string;
}

/** The bank's page on which a customer saves a card. */
export interface CardInscription {
  url_webpay: string;
  token: string;
}
