/*
 * Turns the planned banners into the ones that a store can show in its country. bannersOf goes
 * through the plans in their order and asks targetOf what each one opens. A plan whose offer or
 * product isn't on the given menu yields no banner, so the menu passed in decides what is shown.
 * The remaining ones take their name and pictures by the plan's key and the country.
 */
import type { Banner } from '../../wire/catalogue';
import { type Country, weekdays } from '../../wire/sets';
import { menuableOf, productIdOf } from '../data/choices';
import { locals } from '../data/locals';
import { banners } from '../data/structure/banners';
import type { Menu } from '../data/types';
import { findSellable } from './menu';
import { picturesOf } from './pictures';

type Plan = (typeof banners)[number];
type Target = Pick<Banner, 'bannerable_type' | 'bannerable_id' | 'bannerable'>;

/** Returns the product or offer that a banner opens, or undefined if the store doesn't sell it. */
function targetOf({ leadsTo }: Plan, menu: Menu, country: Country): Target | undefined {
  if ('offer' in leadsTo) {
    const offer = menu.offers.find(({ key }) => key === leadsTo.offer);
    return (
      offer && { bannerable_type: offer.offer_type, bannerable_id: offer.id, bannerable: { id: offer.id } }
    );
  }
  const { menuable_type, menuable_id } = menuableOf(country, leadsTo);
  const product_id = productIdOf('pizza' in leadsTo ? leadsTo.pizza : leadsTo.item);
  return findSellable(menu, { menuable_type, menuable_id })
    ? {
        bannerable_type: menuable_type,
        bannerable_id: menuable_id,
        bannerable: { id: menuable_id, product_id },
      }
    : undefined;
}

export const bannersOf = (menu: Menu, country: Country): Banner[] =>
  banners.flatMap((plan, index) => {
    const target = targetOf(plan, menu, country);
    // The empty list makes flatMap drop the banner. The position still counts the plan's place in
    // the full list, so if the second of three is dropped, the others keep positions 1 and 3.
    if (!target) return [];
    return {
      id: plan.id,
      active: !plan.inactive,
      name: locals[country].menu.banners[plan.key],
      category: 'app',
      ...target,
      pictures: picturesOf(plan.key, ['photo'], country),
      start_date: '2019-06-04T23:51:00.000Z',
      end_date: '2100-01-01T00:00:00.000Z',
      availability: weekdays,
      dispatch_method: 'both',
      url: null,
      position: index + 1,
    };
  });
