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

/** Something that a customer can pay with. */
export interface PaymentMethod {
  /** What the choice is kept by; of a saved card, its keeper's name and its id. */
  key: string;
  name: string;
  icon: PaymentIcon;
  /** Paid before the food is made, not when it is handed over. */
  isOnline: boolean;
  /** The saved card that it stands for. */
  card?: SavedCard;
  /** Leads to a new card. */
  addsCard?: boolean;
  /** The cart's coupon asks for another one. */
  isDisabled?: boolean;
}

const hasVouchers = byCountry({ es: true }, false);

/** The methods of a store that takes these: no store names vouchers, which hang on Ingenico's cards. */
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

/** The method of a key; undefined for that of a saved card, and for one that the app doesn't know. */
export const paymentMethodData = (key: string, circumstances: Circumstances): PaymentMethod | undefined => {
  const description = descriptions[key]?.(circumstances);
  return description && { key, ...description };
};

/** The name without the sign that points to a footnote. */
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

/** How an order says what it will be paid with. */
export const getBackPaymentMethod = (key: string) => {
  if (key === PAYMENT_METHODS.CASH) return 'cash';
  return key === PAYMENT_METHODS.CREDIT ? 'card' : 'online';
};
