import {
  LOYALTY_LEVELS,
  type LoyaltyCardVariant,
  loyaltyCardVariants,
  MAX_PERCENTAGE_LEVEL,
} from '@constants/loyalty';
import { createSelector } from '@reduxjs/toolkit';
import { isProductLine } from '@services/models/cart';
import type { LoyaltyBenefit, LoyaltyLevel } from '@services/models/loyalty';
import { now } from '@utils/clock';
import { dateToHumanFormat, weekdayOf } from '@utils/dates';
import type { RootState } from '../rootState';

type Levels = readonly LoyaltyLevel[];

const levelOf = (levels: Levels, wanted: number) => levels.find(({ level }) => level === wanted);

/** Calculates how much of the way from the previous level to this one the customer has completed, as a percentage. */
const progressTo = (levels: Levels, { level, minPoints }: LoyaltyLevel, points: number) => {
  const start = levelOf(levels, level - 1)?.minPoints ?? 0;
  if (minPoints === start) return points >= minPoints ? MAX_PERCENTAGE_LEVEL : 0;
  const share = Math.round((MAX_PERCENTAGE_LEVEL * (points - start)) / (minPoints - start));
  return Math.min(MAX_PERCENTAGE_LEVEL, Math.max(0, share));
};

/** Lists the progress towards each level, from silver on. */
export const getLoyaltyLevelsProgress = (levels: Levels, points: number): Partial<Record<number, number>> =>
  Object.fromEntries(
    levels
      .filter(({ level }) => level >= LOYALTY_LEVELS.SILVER)
      .map(level => [level.level, progressTo(levels, level, points)]),
  );

/** Returns the level after this one, or the highest level itself. */
export const getNextLoyaltyLevel = (levels: Levels, level: number) =>
  Math.min(level + 1, Math.max(...levels.map(each => each.level)));

const selectLevels = ({ loyalties }: RootState) => loyalties.loyaltyLevels;
const selectUser = ({ auth }: RootState) => auth.currentUser;
const selectOwnLevel = ({ auth }: RootState) => auth.currentUser?.loyaltyLevel ?? LOYALTY_LEVELS.GUEST;

/** Formats a date. The year never stands alone on a line. */
const textOf = (date: string | undefined) =>
  date ? dateToHumanFormat(date).replace(/ (?=\d+$)/, '\u00a0') : '';

/** Describes the customer's position in the points programme. The levels are absent until they have loaded. */
export const userLoyaltyLevelSelector = createSelector([selectLevels, selectUser], (levels, user) => {
  const own = user?.loyaltyLevel ?? LOYALTY_LEVELS.GUEST;
  const levelPoints = user?.totalExpPoints ?? 0;
  return {
    levelPoints,
    currentLevel: levelOf(levels, own),
    nextLevel: levelOf(levels, getNextLoyaltyLevel(levels, own)),
    progress: getLoyaltyLevelsProgress(levels, levelPoints),
    registerDate: textOf(user?.subscriptionAt),
    lastPurchaseDate: textOf(user?.points?.[0]?.createdAt),
  };
});

export const isLevelGoldSelector = (state: RootState) => selectOwnLevel(state) === LOYALTY_LEVELS.GOLD;

export const loyaltyLevelWithBenefitsSelector = createSelector([selectLevels], levels =>
  levels.filter(({ loyaltyBenefits }) => loyaltyBenefits.length > 0),
);

const ownBenefits = createSelector([selectLevels, selectOwnLevel], (levels, own) =>
  own === LOYALTY_LEVELS.GUEST ? [] : (levelOf(levels, own)?.loyaltyBenefits ?? []),
);

const getNormalizedCurrentDay = () => weekdayOf(now().getDay());

/**
 * Selects the menu's card about the programme: an explanation for visitors, or for customers the free products of their
 * level, if it has any today.
 */
export const userLoyaltyMenuCardSelector = (state: RootState): LoyaltyCardVariant | null => {
  if (!state.auth.currentUser) return loyaltyCardVariants.GUEST_CRUSTO_POINTS;
  const days = ownBenefits(state).find(({ freeDeliveryDays }) => freeDeliveryDays?.length)?.freeDeliveryDays;
  const today = getNormalizedCurrentDay();
  return days?.some(day => day.toLowerCase() === today) ? loyaltyCardVariants.FREE_DELIVERY : null;
};

/** Whether a benefit is active. The backend decides that for birthdays and anniversaries. */
const hasActiveBenefit = ({ enabledToday, anniversary, birthdate }: LoyaltyBenefit) =>
  enabledToday || !(anniversary || birthdate);

/** Lists the pizzas that are cheaper at the customer's level, with one entry for each benefit and pizza. */
export const getDiscountProductPizzaSelector = createSelector([ownBenefits], benefits =>
  benefits
    .filter(benefit => benefit.category === 'pizza' && !benefit.minAmount && hasActiveBenefit(benefit))
    .flatMap(({ products, discount, pizzaSize }) =>
      products.map(product => ({ ...product, discount, pizzaSize })),
    ),
);

const selectLines = ({ cart }: RootState) => cart.prices.items;

/** Returns the extras of which the customer's level includes a free one, until it is in the cart. */
export const freeExtraBenefitSelector = createSelector([ownBenefits, selectLines], (benefits, lines) => {
  const benefit = benefits.find(({ category }) => category === 'extra');
  const isUsed = lines.some(
    line => isProductLine(line) && benefit?.products.some(({ id }) => id === line.menuableId),
  );
  return benefit && !isUsed ? benefit : null;
});
