import type { NewLine } from '@services/models/cart';
import { servingOf } from '../menu/catalogue';
import type { RootState } from '../rootState';

/** What to ask the backend for the price of one of a line by itself; null until a store is known. */
export const cartOfOne = (state: RootState, line: NewLine) => {
  const serving = servingOf(state);
  const { externalId } = state.auth.currentUser ?? {};
  return serving && { ...serving, lines: [{ ...line, quantity: 1 }], externalId };
};
