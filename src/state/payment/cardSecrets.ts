import type { CardDetails } from '@services/models/account';

let typed: Partial<CardDetails> = {};

/**
 * The card data that the customer has typed for the next payment. They never enter the store or route params, because
 * error reports and developer tools can read those.
 */
export const cardSecrets = {
  keep: (card: Partial<CardDetails>) => {
    typed = card;
  },
  /** Returns the data, and deletes them. */
  take: (): Partial<CardDetails> => {
    const card = typed;
    typed = {};
    return card;
  },
};
