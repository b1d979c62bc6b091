import type { Country } from '../../wire/sets';
import { addressesOf } from '../data/addresses';
import { countryFacts } from '../data/countries';
import { locals } from '../data/locals';
import { stores } from '../data/structure/places';
import type { Point } from './geometry';
import { toMetres } from './projection';

export interface Landmark extends Point {
  /** The street where people look for it. */
  street: string;
}

/** What must stand on solid ground, beside a street of the right name. */
export function landmarksOf(country: Country): Landmark[] {
  const { centre } = countryFacts[country];
  const shops = stores.map(({ key, north, east }) => ({
    street: locals[country].places.stores[key].address[0],
    latitude: centre.latitude + north,
    longitude: centre.longitude + east,
  }));
  return [...addressesOf(country), ...shops].map(place => ({
    street: place.street,
    ...toMetres(country, place),
  }));
}
