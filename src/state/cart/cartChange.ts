import { cartService } from '@services/cart';
import type { LineChange } from '@services/cart/lineList';
import { normalizeCartResponse } from '@services/cart/normalizeCartResponse';
import { itemsSerializer } from '@services/cart/request';
import { type ApiResponse, mapData } from '@services/http/response';
import type { Serving } from '@services/menu';
import { isGiftCardLine, type NewLine, type Prices } from '@services/models/cart';
import type { RootState } from '../rootState';
import { isCartPriced, pricingContextOf } from './pricedFor';

/** A change of the store or of the way of delivery for the whole cart. */
interface CartMove {
  to: Serving;
  /** Whether the customer has cancelled the move. */
  isAbandoned: () => boolean;
  /** Stores the new store or way of delivery, in the same step as the new prices. */
  commit: () => void;
}

export interface CartChange {
  change: LineChange;
  /** The line that the change adds to the cart. */
  line?: NewLine;
  /** The place in the app where the product was added, for analytics. */
  typeProduct?: string;
  /** The code that replaces the cart's code; null removes it. */
  code?: string | null;
  move?: CartMove;
  /** Whether a failure stays hidden, because the customer didn't ask for this change. */
  isQuiet?: boolean;
}

/** The request that prices the changed cart; null until a store is known. */
export const pricingRequestOf = (
  state: RootState,
  { change, code = state.cart.coupon, move }: CartChange,
) => {
  const lines = itemsSerializer(change(state.cart.prices.items));
  const pricedFor = pricingContextOf(state, lines, move?.to);
  // The backend accepts no codes for a cart with gift cards.
  return pricedFor && { ...pricedFor, lines, code: lines.some(isGiftCardLine) ? null : code };
};

/**
 * The request about the current cart, or about these lines instead; null if they are none, or if the cart's prices are
 * out of date.
 */
export const cartPricingRequest = (state: RootState, lines: readonly NewLine[] = state.cart.prices.items) =>
  lines.length > 0 && isCartPriced(state) ? pricingRequestOf(state, { change: () => lines }) : null;

/** Prices a cart. The result also contains what the prices were calculated for. */
export const getPrices = async (
  question: ReturnType<typeof pricingRequestOf>,
): Promise<ApiResponse<Prices>> => {
  if (!question) return { ok: false, problem: 'CONNECTION_ERROR' };
  const { lines, code: _, ...pricedFor } = question;
  const answer = await cartService.getCartPrices(question);
  return mapData(answer, data => ({ ...normalizeCartResponse(data, lines), pricedFor }));
};
