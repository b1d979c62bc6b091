import { publicSpacesOf, storesOf } from '../data/stores';
import type { Country } from '../schemas/sets';

export const createStores = (country: Country) => ({
  stores: storesOf(country),
  publicSpaces: publicSpacesOf(country),
});
