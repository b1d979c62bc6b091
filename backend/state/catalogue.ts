import { offersOf, rulesOf } from '../data/offers';
import { ingredientsOf, productsOf } from '../data/products';
import type { Catalogue } from '../data/types';
import type { Country } from '../schemas/sets';

export const createCatalogue = (country: Country): Catalogue => ({
  products: productsOf(country),
  ingredients: ingredientsOf(country),
  offers: offersOf(country),
  rules: rulesOf(country),
});
