import { cartService } from '@services/cart';
import type { LineChange } from '@services/cart/lineList';
import { normalizeCartResponse } from '@services/cart/normalizeCartResponse';
import { itemsSerializer } from '@services/cart/request';
import { type ApiResponse, mapData } from '@services/http/response';
import type { Serving } from '@services/menu';
import { isGiftCardLine, type NewLine, type Prices } from '@services/models/cart';
import type { RootState } from '../rootState';
import { buyingOf, isCartPriced } from './pricedFor';

/** Takes the cart to another store or another way to the customer. */
interface CartMove {
  to: Serving;
  /** Whether the customer has given the move up. */
  isAbandoned: () => boolean;
  /** Makes the move count, in one step with the prices that belong to it. */
  commit: () => void;
}

export interface CartChange {
  change: LineChange;
  /** What it puts into the cart. */
  line?: NewLine;
  /** Where the product comes from; only analytics reads it. */
  typeProduct?: string;
  /** Takes the place of the cart's code, or, as null, takes it off. */
  code?: string | null;
  move?: CartMove;
  /** The customer hasn't asked for it, and isn't told where it fails. */
  isQuiet?: boolean;
}

/** What the backend is asked about the changed cart; null until a store is known. */
export const questionOf = (state: RootState, { change, code = state.cart.coupon, move }: CartChange) => {
  const lines = itemsSerializer(change(state.cart.prices.items));
  const pricedFor = buyingOf(state, lines, move?.to);
  // A code is no use where gift cards are bought.
  return pricedFor && { ...pricedFor, lines, code: lines.some(isGiftCardLine) ? null : code };
};

/** What it is asked about the cart, or these lines in it; null while that is empty or shows other prices. */
export const questionOfCart = (state: RootState, lines: readonly NewLine[] = state.cart.prices.items) =>
  lines.length > 0 && isCartPriced(state) ? questionOf(state, { change: () => lines }) : null;

/** The answer, with the lines and the customer that it is about. */
export const getPrices = async (question: ReturnType<typeof questionOf>): Promise<ApiResponse<Prices>> => {
  if (!question) return { ok: false, problem: 'CONNECTION_ERROR' };
  const { lines, code: _, ...pricedFor } = question;
  const answer = await cartService.getCartPrices(question);
  return mapData(answer, data => ({ ...normalizeCartResponse(data, lines), pricedFor }));
};
