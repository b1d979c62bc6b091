import type { NewLine } from '@services/models/cart';
import { servingOf } from '../menu/catalogue';
import type { RootState } from '../rootState';

/** The request for the price of a single unit of a line; null until a store is known. */
export const cartOfOne = (state: RootState, line: NewLine) => {
  const serving = servingOf(state);
  const { externalId } = state.auth.currentUser ?? {};
  return serving && { ...serving, lines: [{ ...line, quantity: 1 }], externalId };
};
