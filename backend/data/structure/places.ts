import type { DispatchMethod } from '../../../wire/sets';
import type { ComplementKey } from './complements';
import type { IngredientKey } from './ingredients';
import type { OfferKey } from './offers';
import type { PizzaKey } from './pizzas';

/** The distance from the country's centre in degrees. */
interface Position {
  north: number;
  east: number;
}

/** Opening hours as "HH:mm". A range that ends before it starts continues after midnight. */
export type Hours = readonly (readonly [opening: string, closing: string])[];

interface StorePlan<Key = string> extends Position {
  id: number;
  key: Key;
  /** The hours of each dispatch method. The store doesn't offer a method without hours. */
  hours: Partial<Record<DispatchMethod, Hours>>;
  /** Whether the store remains closed today, and opens tomorrow afternoon. */
  closedToday?: true;
  ordersForLater: 'both' | 'neither' | DispatchMethod;
  partner?: 'deelivers' | 'pidepaya' | 'pedidos_ya' | 'two_go';
  noCash?: true;
  lacks?: {
    products: readonly (PizzaKey | ComplementKey)[];
    ingredients: readonly IngredientKey[];
    offers: readonly OfferKey[];
  };
  /** Whether desserts are only sold as part of combos. */
  hidesDesserts?: true;
}

const noonToMidnight = [['12:00', '24:00']] as const satisfies Hours;
const bothWays = { kz_delivery: noonToMidnight, in_store: noonToMidnight } as const;
const allDay = [['00:00', '24:00']] as const satisfies Hours;
const alwaysOpen = { kz_delivery: allDay, in_store: allDay } as const;

const storePlans = [
  // This store is some streets away from the sample customers, so that their couriers can be seen on the way. It is always
  // open, so that the app can be tried at any hour.
  { id: 7, key: 'centre', north: 0.0045, east: 0.0075, hours: alwaysOpen, ordersForLater: 'both' },
  {
    id: 8,
    key: 'lateNight',
    north: 0.03,
    east: 0,
    hours: {
      kz_delivery: [
        ['12:00', '16:00'],
        ['19:00', '02:00'],
      ],
      in_store: [
        ['11:00', '16:00'],
        ['18:00', '01:00'],
      ],
    },
    ordersForLater: 'both',
  },
  {
    id: 9,
    key: 'aroundTheClock',
    north: 0.03,
    east: 0.03,
    hours: alwaysOpen,
    ordersForLater: 'both',
  },
  {
    id: 10,
    key: 'closedToday',
    north: 0,
    east: -0.03,
    hours: bothWays,
    closedToday: true,
    ordersForLater: 'kz_delivery',
  },
  {
    id: 11,
    key: 'closedNothingLater',
    north: 0.03,
    east: -0.03,
    hours: bothWays,
    closedToday: true,
    ordersForLater: 'neither',
  },
  {
    id: 12,
    key: 'deliveryOnly',
    north: 0.06,
    east: 0,
    hours: { kz_delivery: noonToMidnight },
    ordersForLater: 'kz_delivery',
  },
  {
    id: 13,
    key: 'pickUpOnly',
    north: 0.012,
    east: 0.012,
    hours: { in_store: noonToMidnight },
    ordersForLater: 'in_store',
    noCash: true,
    lacks: { products: ['sea', 'beer'], ingredients: ['blue-cheese'], offers: ['family-combo'] },
    hidesDesserts: true,
  },
  {
    id: 14,
    key: 'partnerOne',
    north: 0.06,
    east: -0.03,
    hours: bothWays,
    ordersForLater: 'both',
    partner: 'deelivers',
  },
  {
    id: 15,
    key: 'partnerTwo',
    north: 0.06,
    east: 0.03,
    hours: bothWays,
    ordersForLater: 'both',
    partner: 'pidepaya',
  },
  {
    id: 16,
    key: 'partnerThree',
    north: 0.09,
    east: 0,
    hours: bothWays,
    ordersForLater: 'both',
    partner: 'pedidos_ya',
  },
  {
    id: 17,
    key: 'partnerFour',
    north: 0.09,
    east: -0.03,
    hours: bothWays,
    ordersForLater: 'both',
    partner: 'two_go',
  },
] as const satisfies readonly StorePlan[];

export type StoreKey = (typeof storePlans)[number]['key'];

export const stores: readonly StorePlan<StoreKey>[] = storePlans;

interface PublicSpacePlan<Key = string> extends Position {
  id: number;
  key: Key;
  /** Whether customers wait there in their car. */
  forCars: boolean;
  /** The ids of the stores that serve the place. The first one prepares the orders. */
  stores?: readonly number[];
}

const publicSpacePlans = [
  { id: 31, key: 'square', north: 0.0082, east: 0.0096, forCars: false, stores: [7] },
  { id: 32, key: 'carPark', north: 0.016, east: -0.004, forCars: true, stores: [7, 8] },
  { id: 33, key: 'park', north: 0.004, east: -0.024, forCars: false, stores: [10] },
  { id: 34, key: 'station', north: 0.02, east: 0.01, forCars: false },
] as const satisfies readonly PublicSpacePlan[];

export type PublicSpaceKey = (typeof publicSpacePlans)[number]['key'];

export const publicSpaces: readonly PublicSpacePlan<PublicSpaceKey>[] = publicSpacePlans;

interface AddressPlan<Key = string> extends Position {
  key: Key;
}

/** The addresses that the address search knows. A number in a key is the id of the store that delivers there. */
const addressPlans = [
  { key: 'near7', north: 0, east: 0 },
  { key: 'near8', north: 0.034, east: 0.002 },
  { key: 'near10', north: -0.003, east: -0.032 },
  { key: 'near11', north: 0.032, east: -0.033 },
  { key: 'near12', north: 0.062, east: 0.003 },
  { key: 'near14', north: 0.062, east: -0.032 },
  { key: 'near15', north: 0.061, east: 0.033 },
  { key: 'near16', north: 0.093, east: 0.002 },
  { key: 'near17', north: 0.092, east: -0.033 },
  { key: 'example', north: 0.002, east: 0.003 },
  { key: 'withoutNumber', north: 0.005, east: -0.004 },
  { key: 'betweenStores', north: 0.014, east: 0 },
  { key: 'outOfReach', north: 0.6, east: 0.2 },
] as const satisfies readonly AddressPlan[];

export type AddressKey = (typeof addressPlans)[number]['key'];

export const addresses: readonly AddressPlan<AddressKey>[] = addressPlans;
