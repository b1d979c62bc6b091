import type { WeeklyHours } from '../rules/hours';
import type { Country } from '../schemas/sets';
import type { Store } from '../schemas/stores';
import { productIdOf } from './choices';
import { countryFacts } from './countries';
import { locals } from './locals';
import { ingredients } from './structure/ingredients';
import { offers } from './structure/offers';
import { addresses, publicSpaces, stores } from './structure/places';

/** A store as it is kept: whether it is open is worked out when somebody asks. */
export interface StoreRecord
  extends Omit<Store, 'open' | 'delivery_open' | 'pick_up_open' | 'business_hours'>,
    WeeklyHours {
  /** Set from the control page only; else the clock decides. */
  open?: boolean;
  delivery_open?: boolean;
  pick_up_open?: boolean;
  /** Ids of what it doesn't sell. */
  lacks: { products: number[]; ingredients: number[]; offers: number[] };
  /** Sells its desserts only inside combos. */
  hides_desserts: boolean;
}

export interface PublicSpaceRecord {
  id: number;
  name: string;
  text_address: string;
  latitude: string;
  longitude: string;
  ziduruvar: boolean;
  delivery_instructions: string;
  store_ids?: number[];
}

/** A place that the address search knows. */
export interface KnownAddress {
  place_id: string;
  street: string;
  number: string | undefined;
  /** "Av. Principal 100" */
  text_address: string;
  /** "Av. Principal 100, Santiago, Chile" */
  formatted_address: string;
  city: string;
  latitude: number;
  longitude: number;
}

const idsOf = <Key extends string>(plans: readonly { id: number; key: Key }[], keys: readonly Key[] = []) =>
  plans.filter(({ key }) => keys.includes(key)).map(({ id }) => id);

function locate(country: Country, { north, east }: { north: number; east: number }) {
  const { centre } = countryFacts[country];
  return {
    latitude: Number((centre.latitude + north).toFixed(4)),
    longitude: Number((centre.longitude + east).toFixed(4)),
  };
}

function locateAsText(country: Country, offset: { north: number; east: number }) {
  const { latitude, longitude } = locate(country, offset);
  return { latitude: latitude.toFixed(4), longitude: longitude.toFixed(4) };
}

function address(country: Country, [street, number]: readonly [string, string?]) {
  if (!number) return street;
  return locals[country].places.commaBeforeNumber ? `${street}, ${number}` : `${street} ${number}`;
}

const nameForHelpDesk = (name: string) =>
  name.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().replace(/\W+/g, '_');

export function storesOf(country: Country): StoreRecord[] {
  const { places } = locals[country];
  return stores.map(plan => {
    const { name, address: streetAndNumber } = places.stores[plan.key];
    const methods = countryFacts[country].paymentMethods.map(method => [
      method,
      !(plan.noCash && method === 'cash'),
    ]);
    return {
      id: plan.id,
      name,
      text_address: address(country, streetAndNumber),
      ...locateAsText(country, plan),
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
      ...locateAsText(country, plan),
      ziduruvar: plan.forCars,
      delivery_instructions: instructions,
      store_ids: plan.stores && [...plan.stores],
    };
  });

export const addressesOf = (country: Country): KnownAddress[] =>
  addresses.map((plan, index) => {
    const { places } = locals[country];
    const [street, number] = places.addresses[plan.key];
    const text_address = address(country, [street, number]);
    return {
      place_id: `pl-${index + 1}`,
      street,
      number,
      text_address,
      formatted_address: `${text_address}, ${places.city}, ${places.country}`,
      city: places.city,
      ...locate(country, plan),
    };
  });
