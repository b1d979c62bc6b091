import type { ComplementKey } from './complements';
import type { Dough } from './doughs';
import type { IngredientKey } from './ingredients';
import type { Choice, OfferKey } from './offers';
import type { PizzaKey } from './pizzas';
import type { PublicSpaceKey } from './places';

interface Changes {
  add?: readonly IngredientKey[];
  remove?: readonly IngredientKey[];
}

type Picked = Choice & { sauce?: ComplementKey };

export type LinePlan =
  /** A product. `gone` marks a pizza that is no longer on the menu. */
  | (Picked & Changes & { quantity?: number; forPoints?: true; gone?: true })
  | { halves: readonly [left: PizzaKey, right: PizzaKey]; dough: Dough; onLeft: Changes }
  /** An offer, with one choice for each step. */
  | { offer: OfferKey; picks: readonly Picked[] }
  /** The cheapest gift card. */
  | 'giftCard';

export interface OrderPlan {
  hoursAgo: number;
  lines: readonly LinePlan[];
  /** Where the customer collected the order; absent for deliveries. */
  at?: 'store' | PublicSpaceKey;
  code?: 'PROMO10' | 'GF123';
  paidAtDoor?: 'cash' | 'card';
  withTip?: true;
  /** Whether the receipt lists the tax, even if prices include it. */
  withTaxes?: true;
  /** Whether the receipt lists the tax on beer and wine. */
  withAlcoholTax?: true;
  status?: 'canceled' | 'failed' | 'kitchen_delay';
}

const pepperoni = { pizza: 'pepperoni', dough: 3 } as const;
const garden = { pizza: 'garden', dough: 3 } as const;
const chicken = { pizza: 'bbq-chicken', dough: 1 } as const;
const ham = { pizza: 'ham-and-cheese', dough: 1 } as const;
const cola = { item: 'cola', option: 2 } as const;
const day = 24;

/** The sample customers' past orders, the newest first. */
export const pastOrders: readonly OrderPlan[] = [
  { hoursAgo: 6, lines: [pepperoni, cola] },
  { hoursAgo: 8, lines: ['giftCard'], at: 'store' },
  {
    hoursAgo: 3 * day,
    lines: [
      { halves: ['pepperoni', 'garden'], dough: 3, onLeft: { add: ['ham'], remove: ['pepperoni-slice'] } },
      cola,
    ],
  },
  {
    hoursAgo: 5 * day,
    lines: [{ offer: 'family-combo', picks: [pepperoni, cola, { item: 'wings', sauce: 'ranch-dip' }] }],
  },
  {
    hoursAgo: 9 * day,
    lines: [
      { ...chicken, add: ['pineapple'] },
      { item: 'wings', sauce: 'bbq-dip', quantity: 2 },
    ],
    paidAtDoor: 'card',
  },
  { hoursAgo: 12 * day, lines: [ham, { ...garden, gone: true }], paidAtDoor: 'cash' },
  { hoursAgo: 17 * day, lines: [pepperoni, { item: 'cheesecake' }] },
  { hoursAgo: 20 * day, lines: [garden, { item: 'lemonade' }], code: 'GF123' },
  { hoursAgo: 26 * day, lines: [garden, { item: 'cola', option: 1, forPoints: true }] },
  { hoursAgo: 31 * day, lines: [pepperoni, { item: 'garlic-bread' }], withTip: true },
  { hoursAgo: 36 * day, lines: [chicken, { item: 'water' }], withTaxes: true },
  { hoursAgo: 44 * day, lines: [{ ...pepperoni, quantity: 3 }, garden, cola] },
  { hoursAgo: 51 * day, lines: [pepperoni, { item: 'wedges', option: 2 }], at: 'square' },
  { hoursAgo: 58 * day, lines: [garden], at: 'carPark' },
  { hoursAgo: 60 * day, lines: [ham, cola], status: 'canceled' },
  { hoursAgo: 61 * day, lines: [ham, cola], status: 'failed' },
  { hoursAgo: 73 * day, lines: [pepperoni, { item: 'chocolate-cake', quantity: 2 }], code: 'PROMO10' },
  { hoursAgo: 80 * day, lines: [chicken], at: 'store', paidAtDoor: 'cash' },
  { hoursAgo: 94 * day, lines: [{ pizza: 'your-own', dough: 3, add: ['bacon', 'onion', 'olive'] }, cola] },
  {
    hoursAgo: 110 * day,
    lines: [
      { pizza: 'inferno', dough: 3 },
      { item: 'beer', quantity: 2 },
    ],
  },
  { hoursAgo: 131 * day, lines: [{ ...ham, quantity: 2 }], at: 'store', paidAtDoor: 'card' },
  { hoursAgo: 150 * day, lines: [pepperoni, { item: 'dough-balls', option: 1 }] },
  { hoursAgo: 178 * day, lines: [garden, cola], code: 'PROMO10' },
];

/** An order that is always active: a delayed order remains so until somebody changes its status. */
export const activeOrder: OrderPlan = {
  hoursAgo: 0,
  lines: [{ pizza: 'sea', dough: 3 }, cola, { item: 'wine' }],
  withTaxes: true,
  withAlcoholTax: true,
  status: 'kitchen_delay',
};
