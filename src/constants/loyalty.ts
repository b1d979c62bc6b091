import { byCountry } from './countries';

/** By the numbers that the backend knows them by. */
export const LOYALTY_LEVELS = { GUEST: 0, BRONZE: 1, SILVER: 2, GOLD: 3 } as const;

/** A customer with fewer is told nothing of points in the menu. */
export const MIN_POINTS = 5;

export const MAX_PERCENTAGE_LEVEL = 100;

/** What the menu's points card can announce. */
export const loyaltyCardVariants = {
  FREE_DELIVERY: 'FREE_DELIVERY',
  GUEST_CRUSTO_POINTS: 'GUEST_CRUSTO_POINTS',
} as const;

export type LoyaltyCardVariant = keyof typeof loyaltyCardVariants;

/** How many points so much money earns, as the programme advertises it. */
export const PRICES = byCountry(
  { cl: { points: 1, price: 1000 }, cr: { points: 1, price: 1000 }, gt: { points: 1, price: 1 } },
  { points: 10, price: 1 },
);
