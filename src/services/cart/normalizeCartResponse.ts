import { type CamelCased, keysToCamelCase } from '@utils/keyCase';
import type * as wire from '@wire/pricedCarts';
import type { CartLine, NewLine, Prices } from '../models/cart';
import { withLabel } from './labels';

/** Merges the backend's priced lines with the lines that were sent. Both lists have the same order. */
export const normalizeCartResponse = (answer: wire.PricedCart, sent: readonly NewLine[]): Prices => {
  const { items, ...rest } = keysToCamelCase(answer);
  if (items.length < sent.length) throw new Error('The cart came back with fewer lines than it has');
  const lines = sent.map((line, index) => {
    const priced: Partial<CamelCased<wire.PricedLine>> = items[index] ?? {};
    const withPrices = {
      ...line,
      // The answer leaves an upgrade out once it is no longer offered, so the old one must not remain.
      upsellingVariant: undefined,
      ...priced,
      withLoyalty: (priced.pointsSpent ?? 0) > 0,
    } as CartLine;
    return withLabel(withPrices, line);
  });
  return { ...rest, items: lines, quantity: lines.reduce((sum, { quantity }) => sum + quantity, 0) };
};
