import { strings } from '@translations/giftCards';
import { formatMoneyNoSpace } from '@utils/money';
import { type GiftCardLine, isGiftCardLine, type NewGiftCardLine, type NewLine } from '../models/cart';
import type { CoreSettings } from '../models/settings';

/** What a customer fills in to give a card away. */
export interface GiftCardValues {
  /** What the card holds; absent until it is chosen. */
  amount?: number;
  /** Of the receiver, as is the e-mail. */
  name: string;
  email: string;
  /** The buyer's name. */
  from: string;
  message: string;
}

export const emptyGiftCard: GiftCardValues = { name: '', email: '', from: '', message: '' };

/** What cards there are, and what each costs. The settings may write amounts as texts. */
export const giftCardOptions = ({ giftCardsAmounts = [] }: Partial<CoreSettings>) =>
  giftCardsAmounts.map(({ showingPrice, sellingPrice }) => ({
    balance: Number(showingPrice),
    price: Number(sellingPrice),
  }));

/** The discount that was had with a card of which only the price is known. */
export const hasGiftCardDiscount = (settings: Partial<CoreSettings>, paid: number) => {
  const option = giftCardOptions(settings).find(({ price }) => price === paid);
  return option !== undefined && option.price !== option.balance;
};

/** A number that no gift card of the cart has. */
export const nextGiftCardId = (lines: readonly NewLine[]) =>
  Math.max(-1, ...lines.filter(isGiftCardLine).map(({ giftCardId }) => giftCardId)) + 1;

export const mapItemToForm = ({ amount, receiver, buyer, message = '' }: GiftCardLine): GiftCardValues => ({
  amount,
  name: receiver.name,
  email: receiver.email,
  from: buyer.name,
  message,
});

/** Visitors have no e-mail yet; it comes with the order. */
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
