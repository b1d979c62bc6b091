import { build } from '@platform/build';
import { byCountry } from './countries';

export const PAYMENT_METHODS = {
  CASH: 'cash',
  CREDIT: 'credit',
  WEBPAY: 'webpay',
  SODEXO: 'sodexo',
  INGENICO: 'ingenico',
  INGENICO_EDENRED: 'ingenico_edenred',
  INGENICO_SODEXO: 'ingenico_sodexo',
  ONECLICK: 'oneclick',
  FPAY: 'fpay',
  PAYPAL: 'paypal',
  POWERTRANZ: 'powertranz',
  BIZUM: 'bizum',
  APPLEPAY: 'applePay',
} as const;

/** What the backend calls the methods of some orders once their payment has been started. */
export const PAYMENT_METHODS_BACKEND = {
  INGENICO: 'ingenico_payment',
  WEBPAY: 'webpay_payment',
  SODEXO: 'sodexo_payment',
  ONECLICK: 'oneclick',
  POWERTRANZ: 'powertranz',
} as const;

export type PaymentMethodKey = (typeof PAYMENT_METHODS)[keyof typeof PAYMENT_METHODS];

const { ONECLICK, INGENICO, INGENICO_EDENRED, INGENICO_SODEXO, POWERTRANZ } = PAYMENT_METHODS;

/** Who keeps this country's saved cards. A saved card is the payment method of this name and the card's id. */
export const CARD_TYPE = byCountry<typeof ONECLICK | typeof INGENICO | typeof POWERTRANZ>(
  { cl: ONECLICK, es: INGENICO, pt: INGENICO },
  POWERTRANZ,
);

/** Here a card is saved by paying with it, and in no other way. */
export const SAVES_CARDS_BY_PAYING = CARD_TYPE === INGENICO;

/** Vouchers that can be paid with wherever Ingenico's cards can. */
export const INGENICO_PAYMENTS = [INGENICO_EDENRED, INGENICO_SODEXO] as const;

/** Here customers pay with cards that they have saved before: choosing the method itself adds one. */
export const SAVE_CARD_PAYMENT_METHODS: readonly string[] = [POWERTRANZ, ONECLICK];

/** The dearest cart that couriers of the partner take cash for; 0 sets no limit. */
export const MAX_DELIVERY_CASH_PEYA = byCountry({ cl: 30_000 }, 0);

/** With which of them the gateway's page comes back tells how it has ended. */
export const PAYMENT_ACTIONS = { ACCEPT: 'accept', CANCEL: 'cancel', EXCEPTION: 'exception' } as const;

/** The last part of the path of an Ingenico payment by saved card. */
export const INGENICO_ONECLICK = 'create_oneclick';

/** The wallet app. */
export const FPAY_APP = {
  SCHEME: build.FPAY_APP_SCHEME,
  BUNDLE_ID: build.FPAY_APP_BUNDLE_ID,
  PACKAGE: build.FPAY_APP_PACKAGE,
  RETURN_URL: build.FPAY_APP_RETURN_URL,
};

/** The pictures of ways to pay. */
export type PaymentIcon =
  | 'addCard'
  | 'amex'
  | 'apple_pay'
  | 'bizum'
  | 'card'
  | 'cash'
  | 'datafono'
  | 'discovery'
  | 'edenred'
  | 'fpay'
  | 'mastercard'
  | 'payment_card'
  | 'paypal'
  | 'redcompra'
  | 'sodexo'
  | 'visa'
  | 'webpay';
