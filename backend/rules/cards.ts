import type { SavedCard } from '../../wire/users';

const kinds: readonly (readonly [RegExp, SavedCard['kind']])[] = [
  [/^4/, 'Visa'],
  [/^(5[1-5]|2[2-7])/, 'MasterCard'],
  [/^3[47]/, 'AmericanExpress'],
  [/^6(011|5)/, 'Discovery'],
];

/** Returns the only parts of a card number that may be stored. */
export const describeCard = (number: string): Omit<SavedCard, 'id'> => ({
  last_digits: number.slice(-4),
  kind: kinds.find(([start]) => start.test(number))?.[1] ?? 'Unknown',
});

const REFUSED_NUMBER = '4000000000000002';

export const isAcceptedNumber = (number: string) => number !== REFUSED_NUMBER;

/** Whether a card is accepted. `expiry` is the last valid month, with the year first: "2712". */
export function isAcceptedCard(number: string, expiry: string, now: Date) {
  const current = now.toISOString().slice(2, 7).replace('-', '');
  return isAcceptedNumber(number) && expiry >= current;
}
