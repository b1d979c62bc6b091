/*
 * Tells the app what points can buy and what each loyalty level offers. Both answers start from
 * plans that don't depend on a country, `redeemables` and `benefits`, and join them with the menu
 * and the texts of the world's country. Rewards are looked up in a catalogue, while benefits also
 * need the customer and the clock, because each one says whether it holds today.
 */
import { type LoyaltyBenefit, type LoyaltyLevel, type Reward, rewardsQuery } from '../../wire/loyalty';
import type { Country } from '../../wire/sets';
import { open } from '../core/access';
import type { Area } from '../core/area';
import { endpoint } from '../core/endpoint';
import { menuableOf, productIdOf } from '../data/choices';
import { locals } from '../data/locals';
import { loyaltyTexts } from '../data/loyaltyTexts';
import { type BenefitKey, type BenefitPlan, benefits, redeemables } from '../data/structure/loyalty';
import type { Catalogue } from '../data/types';
import { holdsToday } from '../rules/benefits';
import { levelStarts } from '../rules/levels';
import { productPictures } from '../rules/pictures';
import type { User } from '../state/people';
import { menuAt } from './catalogue';

/** Lists the products that points can buy, the cheapest first. */
const rewardsIn = ({ products }: Catalogue, country: Country): Reward[] =>
  redeemables.flatMap(({ id, reward: wanted, points }) => {
    // The plan names the reward in general terms. Its type and id differ with the country's menu.
    const { menuable_type, menuable_id } = menuableOf(country, wanted);
    const isWanted = (one: { id: number }) => one.id === menuable_id;
    // A complement is found by its own id, anything else by the id of one of its variants. The
    // type has to decide, or a product could be taken for a variant that happens to have the same
    // number.
    const product = products.find(one =>
      menuable_type === 'Complement' ? isWanted(one) : one.variants?.some(isWanted),
    );
    // An empty list makes `flatMap` skip the reward, so a menu without the product simply offers
    // fewer rewards.
    if (!product) return [];
    const variant = product.variants?.find(isWanted);
    const reward = { id, category: product.category, menuable_type, menuable_id, points };
    // For products other than pizzas, the app finds the remaining fields in the menu.
    if (!variant?.size) return reward;
    return {
      ...reward,
      name: variant.name,
      description: product.description ?? '',
      product_id: product.id,
      size: variant.size,
      crust: variant.crust,
      product_name: product.name,
      product_description: product.description ?? '',
      dropdown_text: null,
      pictures: productPictures(product),
    };
  });

/**
 * The customer is undefined if nobody is signed in. The benefit is described all the same, and
 * `holdsToday` decides without a customer.
 */
function benefitOf(
  plan: BenefitPlan<BenefitKey>,
  country: Country,
  user: User | undefined,
  now: Date,
): LoyaltyBenefit {
  const { pizzas, complements } = locals[country].menu;
  // Plans name their products by key, whether pizza or complement, so both menus are merged for
  // the lookup. A key that is in neither gets an empty name.
  const names: Record<string, { name: string }> = { ...pizzas, ...complements };
  // The texts are spread first, so the fields below win if a name occurs in both.
  return {
    ...loyaltyTexts[country].benefits[plan.key],
    category: plan.category,
    discount: plan.discount,
    products: plan.products.map(key => ({ id: productIdOf(key), name: names[key]?.name ?? '' })),
    pizza_size: plan.size,
    enabled_today: holdsToday(plan, user, now),
    anniversary: plan.onAnniversary,
    birthdate: plan.onBirthday,
    free_delivery_days: plan.days,
  };
}

export const loyaltyArea: Area = {
  endpoints: [
    endpoint({
      method: 'GET',
      path: '/loyalties',
      access: open,
      query: rewardsQuery,
      // Without a store the whole catalogue counts. The comparison with `undefined` keeps a store
      // number of 0 from being treated as missing.
      answer: ({ world, query }) =>
        rewardsIn(
          query.store_id === undefined ? world.catalogue : menuAt(world, query.store_id),
          world.country,
        ),
    }),
    endpoint({
      method: 'GET',
      path: '/loyalty_levels',
      access: open,
      // The position in `levelStarts` is the level's id and also selects its name and description,
      // so these lists must keep the same order. A benefit can belong to several levels and is
      // then repeated in each.
      answer: ({ world: { country }, clock, user }): LoyaltyLevel[] =>
        levelStarts.map((min_points, level) => ({
          id: level,
          name: locals[country].menu.levels[level] ?? '',
          description: loyaltyTexts[country].levels[level] ?? '',
          level,
          min_points,
          loyalty_benefits: benefits
            .filter(({ levels }) => levels.some(one => one === level))
            .map(plan => benefitOf(plan, country, user, clock.now())),
        })),
    }),
  ],
};
