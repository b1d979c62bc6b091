import { type CamelCased, keysToCamelCase } from '@utils/keyCase';
import type * as wire from '@wire/pricedCarts';
import type { CartLine, NewLine, Prices } from '../models/cart';
import { withLabel } from './labels';

/** Lays the answer's lines over those that were sent, which stand in the same order. */
export const normalizeCartResponse = (answer: wire.PricedCart, sent: readonly NewLine[]): Prices => {
  const { items, ...rest } = keysToCamelCase(answer);
  if (items.length < sent.length) throw new Error('The cart came back with fewer lines than it has');
  const lines = sent.map((line, index) => {
    const priced: Partial<CamelCased<wire.PricedLine>> = items[index] ?? {};
    const withPrices = {
      ...line,
      // What isn't offered any more must not stay from before.
      upsellingVariant: undefined,
      ...priced,
      withLoyalty: (priced.pointsSpent ?? 0) > 0,
    } as CartLine;
    return withLabel(withPrices, line);
  });
  return { ...rest, items: lines, quantity: lines.reduce((sum, { quantity }) => sum + quantity, 0) };
};
