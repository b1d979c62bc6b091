import { byCountry } from '@constants/countries';
import {
  CARD_TYPE,
  INGENICO_PAYMENTS,
  PAYMENT_METHODS,
  type PaymentIcon,
  type PaymentMethodKey,
} from '@constants/payments';
import { strings } from '@translations/cart';
import type { SavedCard } from '../models/account';

/** A payment method as the customer sees it. */
export interface PaymentMethod {
  /** The key by which the choice is stored. For a saved card it consists of the gateway's name and the card's id. */
  key: string;
  name: string;
  icon: PaymentIcon;
  /** Whether the customer pays in the app, and not when the food is handed over. */
  isOnline: boolean;
  /** The saved card, if this method is one. */
  card?: SavedCard;
  /** Whether this entry lets the customer add a new card. */
  addsCard?: boolean;
  /** Whether the method can't be chosen because the cart's coupon requires another one. */
  isDisabled?: boolean;
}

const hasVouchers = byCountry({ es: true }, false);

/**
 * Adds meal vouchers to a store's methods. No store lists them, but each store that accepts cards through Ingenico
 * accepts vouchers, too.
 */
export const withVouchers = (accepted: readonly PaymentMethodKey[]): readonly PaymentMethodKey[] =>
  accepted.flatMap(key =>
    hasVouchers && key === PAYMENT_METHODS.INGENICO ? [key, ...INGENICO_PAYMENTS] : [key],
  );

interface Circumstances {
  isPickUp: boolean;
  isLoggedUser: boolean;
}

const online = (name: () => string, icon: PaymentMethod['icon']) => () => ({
  name: name(),
  icon,
  isOnline: true,
});

const descriptions: Readonly<
  Record<string, (circumstances: Circumstances) => Omit<PaymentMethod, 'key'> | undefined>
> = {
  [PAYMENT_METHODS.CASH]: () => ({ name: strings.CASH(), icon: 'cash', isOnline: false }),
  [PAYMENT_METHODS.CREDIT]: ({ isPickUp }) => ({
    name: isPickUp ? strings.CREDIT_STORE() : strings.CREDIT(),
    icon: 'payment_card',
    isOnline: false,
  }),
  [PAYMENT_METHODS.WEBPAY]: online(strings.WEBPAY, 'webpay'),
  [PAYMENT_METHODS.SODEXO]: online(strings.SODEXO, 'sodexo'),
  [PAYMENT_METHODS.INGENICO]: ({ isLoggedUser }) =>
    online(isLoggedUser ? strings.INGENICO : strings.GUEST_INGENICO, 'payment_card')(),
  [PAYMENT_METHODS.INGENICO_EDENRED]: online(strings.EDENRED, 'edenred'),
  [PAYMENT_METHODS.INGENICO_SODEXO]: online(strings.SODEXO, 'sodexo'),
  [PAYMENT_METHODS.FPAY]: online(strings.FPAY, 'fpay'),
  [PAYMENT_METHODS.PAYPAL]: online(strings.PAYPAL, 'paypal'),
  [PAYMENT_METHODS.POWERTRANZ]: ({ isLoggedUser }) =>
    isLoggedUser ? online(strings.POWERTRANZ, 'card')() : online(strings.POWERTRANZ_GUEST, 'payment_card')(),
  [PAYMENT_METHODS.BIZUM]: online(strings.BIZUM, 'bizum'),
  [PAYMENT_METHODS.APPLEPAY]: online(strings.APPLE_PAY, 'apple_pay'),
};

/** Finds a method by its key. Returns undefined for a saved card, and for a key that the app doesn't know. */
export const paymentMethodData = (key: string, circumstances: Circumstances): PaymentMethod | undefined => {
  const description = descriptions[key]?.(circumstances);
  return description && { key, ...description };
};

/** The method's name without the asterisk of its footnote. */
export const plainNameOf = ({ name }: Pick<PaymentMethod, 'name'>) => name.replace('*', '');

const cardIcons: Readonly<Record<SavedCard['kind'], PaymentMethod['icon']>> = {
  MasterCard: 'mastercard',
  Visa: 'visa',
  AmericanExpress: 'amex',
  Discovery: 'discovery',
  RedCompra: 'payment_card',
  Unknown: 'card',
};

export const paymentMethodDataForCards = (card: SavedCard): PaymentMethod => ({
  key: `${CARD_TYPE}${card.id}`,
  name: `····\u00A0${card.lastDigits}`,
  icon: cardIcons[card.kind] ?? 'card',
  isOnline: true,
  card,
});

/** Converts a method's key to the value that the backend expects in an order. */
export const getBackPaymentMethod = (key: string) => {
  if (key === PAYMENT_METHODS.CASH) return 'cash';
  return key === PAYMENT_METHODS.CREDIT ? 'card' : 'online';
};
