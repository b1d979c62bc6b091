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

/** The names that the backend gives to some orders' payment methods after the payment has started. */
export const PAYMENT_METHODS_BACKEND = {
  INGENICO: 'ingenico_payment',
  WEBPAY: 'webpay_payment',
  SODEXO: 'sodexo_payment',
  ONECLICK: 'oneclick',
  POWERTRANZ: 'powertranz',
} as const;

export type PaymentMethodKey = (typeof PAYMENT_METHODS)[keyof typeof PAYMENT_METHODS];

const { ONECLICK, INGENICO, INGENICO_EDENRED, INGENICO_SODEXO, POWERTRANZ } = PAYMENT_METHODS;

/**
 * The gateway that stores this country's saved cards. The payment method's key of a saved card is this name followed by
 * the card's id.
 */
export const CARD_TYPE = byCountry<typeof ONECLICK | typeof INGENICO | typeof POWERTRANZ>(
  { cl: ONECLICK, es: INGENICO, pt: INGENICO },
  POWERTRANZ,
);

/** Whether a card can only be saved by paying with it. */
export const SAVES_CARDS_BY_PAYING = CARD_TYPE === INGENICO;

/** Meal vouchers, which are accepted wherever Ingenico's cards are. */
export const INGENICO_PAYMENTS = [INGENICO_EDENRED, INGENICO_SODEXO] as const;

/** Payment methods that always use a saved card: whoever selects one adds a card. */
export const SAVE_CARD_PAYMENT_METHODS: readonly string[] = [POWERTRANZ, ONECLICK];

/** The highest total that PeYa's couriers may collect in cash; 0 means no limit. */
export const MAX_DELIVERY_CASH_PEYA = byCountry({ cl: 30_000 }, 0);

/** The results with which the gateway's page returns. */
export const PAYMENT_ACTIONS = { ACCEPT: 'accept', CANCEL: 'cancel', EXCEPTION: 'exception' } as const;

/** The last part of the path for an Ingenico payment with a saved card. */
export const INGENICO_ONECLICK = 'create_oneclick';

/** The ids of the wallet's app. */
export const FPAY_APP = {
  SCHEME: build.FPAY_APP_SCHEME,
  BUNDLE_ID: build.FPAY_APP_BUNDLE_ID,
  PACKAGE: build.FPAY_APP_PACKAGE,
  RETURN_URL: build.FPAY_APP_RETURN_URL,
};

/** The names of the payment methods' pictures. */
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
