import type { ComplementCategory } from '../../../wire/sets';

export interface ComplementPlan<Key = string> {
  id: number;
  key: Key;
  entryId: number;
  category: ComplementCategory;
  /** The names of the product's options. Their ids are the product's id times 100, plus 1, 2 and so on. */
  options?: readonly string[];
  /** The ids of the options' menu entries are this number plus 1, 2 and so on. */
  optionEntries?: number;
  /** The category from which the customer chooses a product that is included. */
  sideCategory?: 'sauce';
  alcohol?: true;
  hidden?: true;
  /** Whether the product's record has an empty list of pictures. */
  withoutPictures?: true;
}

/** The products, in the order of the menu. */
const plans = [
  { id: 21, key: 'garlic-bread', entryId: 421, category: 'side' },
  { id: 22, key: 'wings', entryId: 422, category: 'side', sideCategory: 'sauce' },
  {
    id: 23,
    key: 'dough-balls',
    entryId: 423,
    category: 'side',
    options: ['garlic', 'cinnamon'],
    optionEntries: 5030,
  },
  {
    id: 24,
    key: 'wedges',
    entryId: 424,
    category: 'side',
    options: ['single', 'sharing'],
    optionEntries: 5040,
  },
  { id: 61, key: 'cola', entryId: 461, category: 'drink', options: ['small', 'large'], optionEntries: 5060 },
  { id: 62, key: 'beer', entryId: 462, category: 'drink', alcohol: true },
  { id: 63, key: 'water', entryId: 22, category: 'drink' },
  { id: 64, key: 'lemonade', entryId: 464, category: 'drink', options: [] },
  { id: 65, key: 'wine', entryId: 465, category: 'drink', alcohol: true },
  { id: 41, key: 'chocolate-cake', entryId: 441, category: 'dessert' },
  { id: 42, key: 'cheesecake', entryId: 442, category: 'dessert', hidden: true },
  { id: 51, key: 'garlic-sauce', entryId: 451, category: 'extra' },
  { id: 52, key: 'grated-cheese', entryId: 452, category: 'extra' },
  { id: 25, key: 'bbq-dip', entryId: 425, category: 'sauce' },
  { id: 26, key: 'ranch-dip', entryId: 426, category: 'sauce' },
  { id: 27, key: 'honey-mustard-dip', entryId: 427, category: 'sauce', withoutPictures: true },
] as const satisfies readonly ComplementPlan[];

export type ComplementKey = (typeof plans)[number]['key'];

export const complements: readonly ComplementPlan<ComplementKey>[] = plans;
