/*
 * Gathers a country's products, ingredients, offers and rules into the one catalogue object that
 * the state starts from.
 */
import type { Country } from '../../wire/sets';
import { offersOf, rulesOf } from '../data/offers';
import { ingredientsOf, productsOf } from '../data/products';
import type { Catalogue } from '../data/types';

export const createCatalogue = (country: Country): Catalogue => ({
  products: productsOf(country),
  ingredients: ingredientsOf(country),
  offers: offersOf(country),
  rules: rulesOf(country),
});
