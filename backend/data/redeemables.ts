/*
 * Lists the rewards that customers can buy with points, each with the product ids that the country
 * uses.
 */
import type { Country } from '../../wire/sets';
import type { Redeemable } from '../rules/terms';
import { menuableOf } from './choices';
import { redeemables } from './structure/loyalty';

export const redeemablesOf = (country: Country): Redeemable[] =>
  redeemables.map(({ reward, points }) => ({ ...menuableOf(country, reward), points }));
