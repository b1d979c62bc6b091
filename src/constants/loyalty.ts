import { byCountry } from './countries';

/** The levels of the points programme, by the backend's numbers. */
export const LOYALTY_LEVELS = { GUEST: 0, BRONZE: 1, SILVER: 2, GOLD: 3 } as const;

/** The menu shows points only to customers who have at least this many. */
export const MIN_POINTS = 5;

export const MAX_PERCENTAGE_LEVEL = 100;

/** The announcements that the menu's points card can show. */
export const loyaltyCardVariants = {
  FREE_DELIVERY: 'FREE_DELIVERY',
  GUEST_CRUSTO_POINTS: 'GUEST_CRUSTO_POINTS',
} as const;

export type LoyaltyCardVariant = keyof typeof loyaltyCardVariants;

/** The points that the programme advertises for an amount of money. */
export const PRICES = byCountry(
  { cl: { points: 1, price: 1000 }, cr: { points: 1, price: 1000 }, gt: { points: 1, price: 1 } },
  { points: 10, price: 1 },
);
