import { strings } from '@translations/giftCards';
import { formatMoneyNoSpace } from '@utils/money';
import { type GiftCardLine, isGiftCardLine, type NewGiftCardLine, type NewLine } from '../models/cart';
import type { CoreSettings } from '../models/settings';

/** The form in which a customer buys a gift card. */
export interface GiftCardValues {
  /** The card's value; absent until the customer has chosen one. */
  amount?: number;
  /** The receiver's name. The e-mail address is the receiver's, too. */
  name: string;
  email: string;
  /** The buyer's name. */
  from: string;
  message: string;
}

export const emptyGiftCard: GiftCardValues = { name: '', email: '', from: '', message: '' };

/** Lists the gift cards on sale, with the value and the price of each. The settings may write amounts as texts. */
export const giftCardOptions = ({ giftCardsAmounts = [] }: Partial<CoreSettings>) =>
  giftCardsAmounts.map(({ showingPrice, sellingPrice }) => ({
    balance: Number(showingPrice),
    price: Number(sellingPrice),
  }));

/** Whether a gift card was sold below its value. A cart line knows only the price that was paid. */
export const hasGiftCardDiscount = (settings: Partial<CoreSettings>, paid: number) => {
  const option = giftCardOptions(settings).find(({ price }) => price === paid);
  return option !== undefined && option.price !== option.balance;
};

/** Returns an id that no gift card in the cart has yet. */
export const nextGiftCardId = (lines: readonly NewLine[]) =>
  Math.max(-1, ...lines.filter(isGiftCardLine).map(({ giftCardId }) => giftCardId)) + 1;

export const mapItemToForm = ({ amount, receiver, buyer, message = '' }: GiftCardLine): GiftCardValues => ({
  amount,
  name: receiver.name,
  email: receiver.email,
  from: buyer.name,
  message,
});

/** Makes a cart line of the form. A visitor has no e-mail address yet: it is added with the order. */
export const mapValuesToCartItem = (
  { amount = 0, name, email, from, message }: GiftCardValues,
  { giftCardId, buyerEmail }: { giftCardId: number; buyerEmail?: string },
): NewGiftCardLine => ({
  name: strings.ITEM_NAME(formatMoneyNoSpace(amount)),
  amount,
  buyer: { name: from, email: buyerEmail },
  receiver: { name, email },
  message: message || strings.MESSAGE_PLACEHOLDER(),
  giftCardId,
  isGiftCard: true,
  quantity: 1,
});
