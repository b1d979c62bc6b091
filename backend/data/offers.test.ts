/*
 * Checks for each country, using its first store's menu, that every offer costs less than its
 * required parts bought separately, even with the cheapest choices.
 */
import { countries } from '../../wire/sets';
import { findSellable, menuOf } from '../rules/menu';
import { createCatalogue } from '../state/catalogue';
import { storesOf } from './stores';
import type { OfferStep } from './types';

test.each(countries)('in %s an offer costs less than its parts, whatever is chosen', country => {
  const [store] = storesOf(country);
  if (!store) throw new Error('No store');
  const menu = menuOf(createCatalogue(country), store);
  const cheapest = ({ choices }: OfferStep) =>
    Math.min(
      ...choices.map(choice => {
        const found = findSellable(menu, choice);
        // The surcharge comes on top of the offer's price, so it's deducted here: a part for 10
        // with a surcharge of 1 counts as 9.
        return ((found?.variant ?? found?.product)?.price ?? 0) - choice.delta;
      }),
    );
  const tooDear = menu.offers.filter(({ price, steps }) => {
    const apart = steps.filter(({ optional }) => !optional).reduce((sum, step) => sum + cheapest(step), 0);
    return price >= apart;
  });
  expect(tooDear.map(({ name }) => name)).toEqual([]);
});
