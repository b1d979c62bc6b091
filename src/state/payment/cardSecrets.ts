import type { CardDetails } from '@services/models/account';

let typed: Partial<CardDetails> = {};

/**
 * What the customer has typed of a card for the next payment. It stays out of the store and of route params, of
 * which reports and tools tell.
 */
export const cardSecrets = {
  keep: (card: Partial<CardDetails>) => {
    typed = card;
  },
  /** Gives it away, once. */
  take: (): Partial<CardDetails> => {
    const card = typed;
    typed = {};
    return card;
  },
};
