import type { Crust, Size } from '../../../wire/sets';

/**
 * The combinations of size and crust. A pizza variant's id is its product's id times 100, plus this number. So the
 * halves 1303 and 1203 always fit the whole pizza 9003.
 */
export const doughs = {
  1: { size: 'medium', crust: 'traditional' },
  2: { size: 'medium', crust: 'thin' },
  3: { size: 'family', crust: 'traditional' },
  4: { size: 'family', crust: 'thin' },
  5: { size: 'family', crust: 'stuffed' },
  6: { size: 'medium', crust: 'stuffed' },
  7: { size: 'personal', crust: 'traditional' },
  8: { size: 'individual', crust: 'traditional' },
  9: { size: 'regular', crust: 'traditional' },
  10: { size: 'extra_large', crust: 'traditional' },
  11: { size: 'medium', crust: 'parmesan' },
  12: { size: 'medium', crust: 'philadelphia' },
  13: { size: 'medium', crust: 'original' },
  14: { size: 'medium', crust: 'cauliflower' },
  15: { size: 'medium', crust: 'parmesan_base' },
  16: { size: 'medium', crust: 'pepperoni' },
} as const satisfies Record<number, { size: Size; crust: Crust }>;

export type Dough = keyof typeof doughs;
