import type { Country } from '../../wire/sets';
import { publicSpacesOf, storesOf } from '../data/stores';

export const createStores = (country: Country) => ({
  stores: storesOf(country),
  publicSpaces: publicSpacesOf(country),
});
