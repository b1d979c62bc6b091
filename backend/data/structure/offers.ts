/*
 * Defines the combos and offers as a series of steps, in each of which the customer picks from a
 * list of choices. Lists of pizzas and drinks that several offers use are declared once and
 * shared. The plans keep their literal types, from which the keys and the products possible in
 * each offer are derived; `offers` then exposes the same data under the wider plan type.
 */
import type { DispatchMethod, IngredientCategory, OfferType } from '../../../wire/sets';
import type { ComplementKey } from './complements';
import type { Dough } from './doughs';
import type { PizzaKey } from './pizzas';

/** The reasons for which a choice costs more than the offer. The amounts differ between countries. */
export type Surcharge = 'premium' | 'thin' | 'stuffed' | 'bigger' | 'biggerStuffed' | 'side' | 'sharing';

/** A pizza with its dough, or another product. The first `option` is 1. */
export type Choice = ({ pizza: PizzaKey; dough: Dough } | { item: ComplementKey; option?: number }) & {
  /**
   * If absent, the choice costs nothing on top of the offer. A choice holds only one surcharge, so
   * a pizza that is both larger and stuffed has a combined one: in 'tailored-combo', dough 5 is
   * family size with a stuffed crust and takes 'biggerStuffed', not 'bigger' and 'stuffed'.
   */
  plus?: Surcharge;
};

export type StepName = 'choosePizza' | 'firstPizza' | 'secondPizza' | 'thirdPizza' | 'buildPizza' | 'addMore';

/**
 * Each step stands for one product in the order. A product wanted twice needs two steps, as with
 * the two steps of large drinks in 'party-combo'.
 */
interface Step {
  /** The step's name; if absent, it is named after its products. */
  name?: StepName;
  /**
   * Set on the 'addMore' steps, which the customer can skip.
   */
  optional?: true;
  choices: readonly Choice[];
}

interface OfferPlan<Key = string> {
  id: number;
  key: Key;
  type: OfferType;
  steps: readonly Step[];
  /** Whether pizzas can't be changed, apart from `freeExtras`. */
  fixed?: true;
  /**
   * How many extras are included in the price. It also works without `fixed`: 'your-own-combo'
   * gives three, while 'duo-combo' is fixed and gives one.
   */
  freeExtras?: number;
  /**
   * The categories from which ingredients can be chosen. 'duo-combo' narrows them to meat and
   * vegetables; 'family-combo' names seven and so leaves out 'shots' and 'not_ingredient'.
   */
  ingredientsEnabled?: readonly IngredientCategory[];
  /** The app shows offers with the same value as a single card. */
  grouper?: 'twoPizzas';
  /** The percentage off the products' own prices, which the app shows in place of a price. */
  discount?: number;
  /**
   * The lowest loyalty level that gets the offer; absent on offers that aren't tied to a level.
   */
  fromLevel?: 2 | 3;
  /** The factor by which the offer's points are multiplied. */
  loyaltyMultiplier?: number;
  /**
   * Limits the offer to one way of getting the order, as for 'sofa-night', which is only for
   * delivery.
   */
  dispatchMethod?: DispatchMethod;
  expired?: true;
  /** Whether the cart suggests the offer when its products match, or when only one is missing. */
  foundByCart?: true;
}

/**
 * Options count from 1, so 2 is the second of cola's options, 'large'. Without `as const`, `item`
 * would widen to `string`, and the lists below would no longer match `Choice`.
 */
const largeCola = { item: 'cola', option: 2 } as const;
const smallCola = { item: 'cola', option: 1 } as const;
/**
 * Only cola differs between the small and the large drinks, since lemonade and water have no
 * options to choose from.
 */
const smallDrinks = [smallCola, { item: 'lemonade' }, { item: 'water' }] as const satisfies readonly Choice[];
const largeDrinks = [largeCola, { item: 'lemonade' }, { item: 'water' }] as const satisfies readonly Choice[];

/**
 * Dough 1 is medium with the traditional crust. Five offers share this list, so a change here
 * reaches all of them, including the expired 'last-chance'.
 */
const mediumPizzas = [
  { pizza: 'pepperoni', dough: 1 },
  { pizza: 'garden', dough: 1 },
  { pizza: 'bbq-chicken', dough: 1 },
  { pizza: 'ham-and-cheese', dough: 1 },
  { pizza: 'four-seasons', dough: 1, plus: 'premium' },
] as const satisfies readonly Choice[];

/**
 * Dough 3 is family size with the traditional crust. Both premium pizzas cost more here.
 * 'gold-treat' and 'premium-discount' list the same two pizzas without `plus`, so they can't reuse
 * these entries.
 */
const familyPizzas = [
  { pizza: 'pepperoni', dough: 3 },
  { pizza: 'garden', dough: 3 },
  { pizza: 'bbq-chicken', dough: 3 },
  { pizza: 'sea', dough: 3, plus: 'premium' },
  { pizza: 'four-seasons', dough: 3, plus: 'premium' },
] as const satisfies readonly Choice[];

/**
 * Dough 10 is the extra-large size.
 */
const extraLargePizzas = [
  { pizza: 'bbq-chicken', dough: 10 },
  { pizza: 'ham-and-cheese', dough: 10 },
] as const satisfies readonly Choice[];

/** The offers, in the order of the menu. */
const plans = [
  {
    id: 30,
    key: 'family-combo',
    type: 'Combo',
    ingredientsEnabled: [
      'meat',
      'vegetable',
      'extra_cheese',
      'premium',
      'base_sauce',
      'extra_sauce',
      'base_cheese',
    ],
    foundByCart: true,
    steps: [
      { name: 'choosePizza', choices: familyPizzas },
      { choices: largeDrinks },
      {
        name: 'addMore',
        optional: true,
        choices: [
          { item: 'wings', plus: 'side' },
          { item: 'garlic-bread', plus: 'side' },
          { item: 'wedges', option: 2, plus: 'side' },
        ],
      },
    ],
  },
  {
    id: 31,
    key: 'duo-combo',
    type: 'Combo',
    fixed: true,
    freeExtras: 1,
    ingredientsEnabled: ['meat', 'vegetable'],
    steps: [{ name: 'choosePizza', choices: mediumPizzas }, { choices: smallDrinks }],
  },
  {
    id: 32,
    key: 'your-own-combo',
    type: 'Combo',
    freeExtras: 3,
    steps: [
      {
        name: 'buildPizza',
        choices: [{ pizza: 'your-own', dough: 1 }],
      },
      {
        choices: [
          { item: 'garlic-bread' },
          { item: 'dough-balls', option: 1 },
          { item: 'wedges', option: 1 },
        ],
      },
    ],
  },
  {
    id: 33,
    key: 'beer-combo',
    type: 'Combo',
    steps: [{ name: 'choosePizza', choices: mediumPizzas }, { choices: [{ item: 'beer' }] }],
  },
  {
    id: 34,
    key: 'tailored-combo',
    type: 'Combo',
    steps: [
      {
        name: 'choosePizza',
        choices: [
          { pizza: 'pepperoni', dough: 1 },
          { pizza: 'pepperoni', dough: 2, plus: 'thin' },
          { pizza: 'pepperoni', dough: 3, plus: 'bigger' },
          { pizza: 'pepperoni', dough: 5, plus: 'biggerStuffed' },
          { pizza: 'bbq-chicken', dough: 1 },
          { pizza: 'bbq-chicken', dough: 2, plus: 'thin' },
          { pizza: 'bbq-chicken', dough: 6, plus: 'stuffed' },
          { pizza: 'bbq-chicken', dough: 3, plus: 'bigger' },
          { pizza: 'bbq-chicken', dough: 5, plus: 'biggerStuffed' },
        ],
      },
      { choices: smallDrinks },
    ],
  },
  {
    id: 35,
    key: 'snack-combo',
    type: 'Combo',
    steps: [
      { choices: [{ item: 'garlic-bread' }, { item: 'wings', plus: 'sharing' }] },
      {
        choices: [
          { item: 'wedges', option: 1 },
          { item: 'wedges', option: 2, plus: 'sharing' },
        ],
      },
      { choices: smallDrinks },
    ],
  },
  {
    id: 36,
    key: 'party-combo',
    type: 'Combo',
    steps: [
      { name: 'firstPizza', choices: familyPizzas },
      { name: 'secondPizza', choices: familyPizzas },
      { name: 'thirdPizza', choices: familyPizzas },
      { choices: [{ item: 'wings' }] },
      { choices: [{ item: 'garlic-bread' }, { item: 'dough-balls', option: 1 }] },
      { choices: [{ item: 'wedges', option: 2 }] },
      { choices: largeDrinks },
      { choices: largeDrinks },
      { choices: [{ item: 'chocolate-cake' }] },
      { choices: [{ item: 'garlic-sauce' }, { item: 'grated-cheese' }] },
      { name: 'addMore', optional: true, choices: [{ item: 'chocolate-cake', plus: 'side' }] },
    ],
  },
  {
    id: 12,
    key: 'pepperoni-day',
    type: 'Offer',
    loyaltyMultiplier: 3,
    steps: [{ name: 'choosePizza', choices: [{ pizza: 'pepperoni', dough: 1 }] }],
  },
  {
    id: 101,
    key: 'two-medium',
    type: 'Offer',
    grouper: 'twoPizzas',
    steps: [
      { name: 'firstPizza', choices: mediumPizzas },
      { name: 'secondPizza', choices: mediumPizzas },
    ],
  },
  {
    id: 102,
    key: 'two-family',
    type: 'Offer',
    grouper: 'twoPizzas',
    steps: [
      { name: 'firstPizza', choices: familyPizzas },
      { name: 'secondPizza', choices: familyPizzas },
    ],
  },
  {
    id: 103,
    key: 'two-extra-large',
    type: 'Offer',
    grouper: 'twoPizzas',
    steps: [
      { name: 'firstPizza', choices: extraLargePizzas },
      { name: 'secondPizza', choices: extraLargePizzas },
    ],
  },
  {
    id: 104,
    key: 'premium-discount',
    type: 'Offer',
    discount: 20,
    steps: [
      {
        name: 'choosePizza',
        choices: [
          { pizza: 'sea', dough: 3 },
          { pizza: 'four-seasons', dough: 3 },
        ],
      },
    ],
  },
  {
    id: 105,
    key: 'silver-treat',
    type: 'Offer',
    fromLevel: 2,
    steps: [{ name: 'choosePizza', choices: mediumPizzas }, { choices: [{ item: 'chocolate-cake' }] }],
  },
  {
    id: 106,
    key: 'gold-treat',
    type: 'Offer',
    fromLevel: 3,
    steps: [
      {
        name: 'choosePizza',
        choices: [
          { pizza: 'sea', dough: 3 },
          { pizza: 'four-seasons', dough: 3 },
        ],
      },
      { choices: [{ item: 'wings' }, { item: 'garlic-bread' }, { item: 'wedges', option: 2 }] },
    ],
  },
  {
    id: 107,
    key: 'sofa-night',
    type: 'Offer',
    dispatchMethod: 'kz_delivery',
    steps: [{ name: 'choosePizza', choices: familyPizzas }, { choices: [{ item: 'chocolate-cake' }] }],
  },
  {
    id: 108,
    key: 'last-chance',
    type: 'Offer',
    expired: true,
    steps: [{ name: 'choosePizza', choices: mediumPizzas }],
  },
] as const satisfies readonly OfferPlan[];

/**
 * A union with one member per offer. It depends on `as const satisfies`: a plain type annotation
 * on `plans` would turn each key into `string`, and the types below would check nothing.
 */
type Plan = (typeof plans)[number];

export type OfferKey = Plan['key'];

/**
 * Takes the key from a pizza or from another product. It works on each member of a union
 * separately, so a step's mixed choices give the union of their keys. For example, `ProductOf`
 * gives only 'pepperoni' for 'pepperoni-day', but 'garlic-bread', 'wings', 'wedges', 'cola',
 * 'lemonade' and 'water' for 'snack-combo'.
 */
type ProductIn<Chosen> = Chosen extends { pizza: infer Key } | { item: infer Key } ? Key : never;

/** The products that an offer can contain. */
export type ProductOf<Key extends OfferKey> = ProductIn<
  Extract<Plan, { key: Key }>['steps'][number]['choices'][number]
>;

/**
 * The wider type is what makes fields such as `discount` or `expired` readable on any offer; in
 * the literal union, they exist only on the members that set them.
 */
export const offers: readonly OfferPlan<OfferKey>[] = plans;
