import { createSelector } from '@reduxjs/toolkit';
import { findMenuEntryForLine } from '@services/cart/availability';
import { menuItemToCartItem } from '@services/cart/menuLines';
import type { Reward } from '@services/models/loyalty';
import type { MenuEntry } from '@services/models/menu';
import type { RootState } from '../rootState';

/** A reward may name no more than its product: the rest stands in the menu. */
const completed = (reward: Reward, menu: readonly MenuEntry[]): Reward => {
  const entry = findMenuEntryForLine(menu, reward);
  if (!entry) return reward;
  const { menuable } = entry;
  const { name, variantName, size, crust, productMenuableId } = menuItemToCartItem(entry);
  return {
    productId: productMenuableId,
    productName: reward.name ?? name,
    name: variantName,
    description: menuable.description ?? undefined,
    pictures: menuable.pictures,
    size,
    crust,
    ...reward,
  };
};

/** What points buy at the chosen store. */
export const rewardsSelector = createSelector(
  [({ loyalties }: RootState) => loyalties.loyalties, ({ menu }: RootState) => menu.menuList],
  (rewards, menu) => rewards.map(reward => completed(reward, menu)),
);
