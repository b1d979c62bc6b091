import { z } from 'zod';
import type { PaymentStatus } from './orders';

const cvc = z.string().regex(/^\d{3,4}$/, 'expected three or four digits');
const cardId = z.string().regex(/^\d+$/, 'must be an id');

export const oneclickPayment = z.strictObject({ card_id: cardId });

export const powertranzPayment = z.union([
  z.strictObject({ card_id: cardId, cvc }),
  z.strictObject({ card_number: z.string().regex(/^\d{12,19}$/, 'expected digits only'), cvc }),
]);

const webAddress = z.url({ protocol: /^https?$/ });

const ingenico = {
  urls: z.strictObject({
    accept_url: webAddress,
    cancel_url: webAddress,
    exception_url: webAddress,
    decline_url: webAddress,
  }),
  /** The facts about the browser that the bank needs. */
  ingenico_parameters: z.strictObject({
    browser_color_depth: z.string(),
    browser_java_enabled: z.boolean(),
    browser_language: z.string(),
    browser_screen_width: z.number(),
    browser_screen_height: z.number(),
    browser_time_zone: z.number(),
    browser_user_agent: z.string(),
  }),
};

export const ingenicoPayment = z.strictObject({ ...ingenico, create_card: z.boolean() });
export const ingenicoCardPayment = z.strictObject({ ...ingenico, card_id: cardId });

export type IngenicoReturns = z.infer<typeof ingenicoPayment>['urls'];

export const walletConfirmation = z.strictObject({ reference_id: z.string() });
export const walletRejection = walletConfirmation.extend({ status: z.literal('cancelled') });

/** A payment for which the app creates a page that sends `token` to `url`. */
export interface FormPayment {
  url: string;
  token: string;
}

export interface PaypalPayment {
  approve_url: string;
}

export interface PowertranzPayment {
  /** A page that forwards the customer to the bank. */
  redirect_data: string;
}

/** A payment on a page, or in a wallet app that the system opens. */
export interface LinkedPayment {
  url: string;
}

export interface IngenicoPayment {
  status: PaymentStatus;
  payment_url: string | null;
  /** The page on which the bank checks a saved card. */
  html_answer: string | null;
}

/** The result of a payment. */
export interface PaymentResult {
  status: PaymentStatus;
}
