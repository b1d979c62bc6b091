/*
 * Describes what customers get for loyalty: products to buy with points, and benefits tied to
 * their level. Both refer to products by key, so a renamed product fails to compile here.
 */
import type { Size, Weekday } from '../../../wire/sets';
import type { ComplementKey } from './complements';
import type { Choice } from './offers';
import type { PizzaKey } from './pizzas';

interface RedeemablePlan {
  id: number;
  reward: Choice;
  points: number;
}

/** The products that points can buy, the cheapest first. */
export const redeemables: readonly RedeemablePlan[] = [
  { id: 5, reward: { item: 'cola', option: 1 }, points: 150 },
  { id: 6, reward: { item: 'garlic-bread' }, points: 500 },
  { id: 7, reward: { pizza: 'pepperoni', dough: 1 }, points: 1200 },
  { id: 8, reward: { pizza: 'pepperoni', dough: 3 }, points: 3000 },
];

export interface BenefitPlan<Key = string> {
  key: Key;
  /**
   * Each level is listed by itself: a benefit for level 2 doesn't reach level 3 unless both are
   * named.
   */
  levels: readonly (1 | 2 | 3)[];
  category: 'pizza' | 'extra' | 'delivery';
  /** The discount in per cent. */
  discount: number;
  /**
   * Empty for free delivery, which isn't tied to a product.
   */
  products: readonly (PizzaKey | ComplementKey)[];
  /**
   * If absent, the benefit names no particular size.
   */
  size?: Size;
  /** The days on which the benefit applies; if absent, it applies every day. */
  days?: readonly Weekday[];
  onBirthday?: true;
  /** Whether the benefit only applies on the anniversary of the customer's registration. */
  onAnniversary?: true;
}

/**
 * Benefits can overlap: at level 2, a family-size 'sea' matches both 'sea-discount' with 20% and
 * 'premium-discount' with 10%. The latter key also belongs to an offer, which takes 20% off.
 */
const plans = [
  {
    key: 'sea-discount',
    levels: [2, 3],
    category: 'pizza',
    discount: 20,
    products: ['sea'],
    size: 'family',
  },
  { key: 'free-sauce', levels: [2, 3], category: 'extra', discount: 100, products: ['garlic-sauce'] },
  {
    key: 'free-delivery',
    levels: [2, 3],
    category: 'delivery',
    discount: 100,
    products: [],
    days: ['monday', 'wednesday'],
  },
  {
    key: 'birthday-pizza',
    levels: [3],
    category: 'pizza',
    discount: 50,
    products: ['pepperoni'],
    size: 'medium',
    onBirthday: true,
  },
  {
    key: 'premium-discount',
    levels: [2, 3],
    category: 'pizza',
    discount: 10,
    products: ['sea', 'four-seasons'],
  },
  {
    key: 'anniversary-pizza',
    levels: [3],
    category: 'pizza',
    discount: 30,
    products: ['bbq-chicken'],
    onAnniversary: true,
  },
] as const satisfies readonly BenefitPlan[];

export type BenefitKey = (typeof plans)[number]['key'];

export const benefits: readonly BenefitPlan<BenefitKey>[] = plans;
