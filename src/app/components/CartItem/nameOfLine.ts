/*
 * Gives a cart line its title: gift cards are named after their amount, others by `name`.
 */
import { type CartLine, isGiftCardLine } from '@services/models/cart';
import { strings } from '@translations/orders';
import { formatMoneyNoSpace } from '@utils/money';

export const nameOfLine = (line: CartLine) =>
  isGiftCardLine(line) ? strings.GIFT_CARD_ITEM_TITLE(formatMoneyNoSpace(line.amount)) : line.name;
