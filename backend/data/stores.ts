/*
 * Turns the plans shared by all countries into one country's stores and public spaces. Ids,
 * opening hours and offsets from the centre come from the plans, while names, addresses and phone
 * prefixes come from the country's own texts. Each call builds new records, but a store's `hours`
 * are the plan's own value, not a copy.
 */
import type { Country } from '../../wire/sets';
import type { PublicSpace, Store } from '../../wire/stores';
import type { WeeklyHours } from '../rules/hours';
import { productIdOf } from './choices';
import { countryFacts } from './countries';
import { locals } from './locals';
import { ingredients } from './structure/ingredients';
import { offers } from './structure/offers';
import { publicSpaces, stores } from './structure/places';

/** A store's record. Whether the store is open isn't stored, but calculated for each request. */
export interface StoreRecord
  extends Omit<Store, 'open' | 'delivery_open' | 'pick_up_open' | 'business_hours'>,
    WeeklyHours {
  /** Whether the control page has opened or closed the store; if absent, the clock decides. */
  open?: boolean;
  /**
   * Absent in the records that `storesOf` builds, as are `open` and `pick_up_open`.
   */
  delivery_open?: boolean;
  pick_up_open?: boolean;
  /** The ids of products, ingredients and offers that the store doesn't sell. */
  lacks: { products: number[]; ingredients: number[]; offers: number[] };
  /** Whether desserts are only sold as part of combos. */
  hides_desserts: boolean;
}

interface PublicSpaceRecord extends Omit<PublicSpace, 'stores'> {
  /**
   * Undefined if the plan names no stores; otherwise a copy of the plan's list.
   */
  store_ids?: number[];
}

/**
 * The result follows the order of `plans`, not of `keys`, and absent keys give an empty list. For
 * example, 'olive' and 'ham' give 31 and 41.
 */
const idsOf = <Key extends string>(plans: readonly { id: number; key: Key }[], keys: readonly Key[] = []) =>
  plans.filter(({ key }) => keys.includes(key)).map(({ id }) => id);

/**
 * The offsets are in degrees, and the results are strings with four decimals: a centre at -33.4
 * and 0.01234 to the north give '-33.3877'.
 */
function locate(country: Country, { north, east }: { north: number; east: number }) {
  const { centre } = countryFacts[country];
  return {
    latitude: (centre.latitude + north).toFixed(4),
    longitude: (centre.longitude + east).toFixed(4),
  };
}

const textOf = (country: Country, [street, number]: readonly [string, string]) =>
  `${street}${locals[country].places.commaBeforeNumber ? ',' : ''} ${number}`;

/**
 * NFD splits an accented letter into its base letter and a mark. The marks must go before `\W+` is
 * replaced, or 'ñ' would become an underscore. So 'Ñuñoa Centro' gives 'nunoa_centro'.
 */
const nameForHelpDesk = (name: string) =>
  name.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().replace(/\W+/g, '_');

export function storesOf(country: Country): StoreRecord[] {
  const { places } = locals[country];
  return stores.map(plan => {
    const { name, address } = places.stores[plan.key];
    // A store without cash keeps the `cash` key with the value false, so every method of the
    // country is present.
    const methods = countryFacts[country].paymentMethods.map(method => [
      method,
      !(plan.noCash && method === 'cash'),
    ]);
    // `external_delivery_company` has a value even if no partner delivers, so `external_delivery`
    // must be read first.
    return {
      id: plan.id,
      name,
      text_address: textOf(country, address),
      ...locate(country, plan),
      phone: `${places.phones}${60 + plan.id}`,
      country,
      menu_id: plan.lacks ? 4 : 3,
      zendesk_id: nameForHelpDesk(name),
      delivery_wait_time: 35,
      pick_up_wait_time: 20,
      future_orders_enabled: plan.ordersForLater !== 'neither',
      order_method: plan.ordersForLater,
      external_delivery: plan.partner !== undefined,
      external_delivery_company: plan.partner ?? 'pedidos_ya',
      payment_methods: Object.fromEntries(methods),
      hours: plan.hours,
      closed_today: plan.closedToday ?? false,
      lacks: {
        products: plan.lacks?.products.map(productIdOf) ?? [],
        ingredients: idsOf(ingredients, plan.lacks?.ingredients),
        offers: idsOf(offers, plan.lacks?.offers),
      },
      hides_desserts: plan.hidesDesserts ?? false,
    };
  });
}

export const publicSpacesOf = (country: Country): PublicSpaceRecord[] =>
  publicSpaces.map(plan => {
    const { name, address: text_address, instructions } = locals[country].places.publicSpaces[plan.key];
    return {
      id: plan.id,
      name,
      text_address,
      ...locate(country, plan),
      ziduruvar: plan.forCars,
      delivery_instructions: instructions,
      store_ids: plan.stores && [...plan.stores],
    };
  });
