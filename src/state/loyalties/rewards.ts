import { createSelector } from '@reduxjs/toolkit';
import { findMenuEntryForLine } from '@services/cart/availability';
import { menuItemToCartItem } from '@services/cart/menuLines';
import type { Reward } from '@services/models/loyalty';
import type { MenuEntry } from '@services/models/menu';
import type { RootState } from '../rootState';

/** Completes a reward with data from the menu, because it may contain only the product's id. */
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

/** Lists the products that the chosen store sells for points. */
export const rewardsSelector = createSelector(
  [({ loyalties }: RootState) => loyalties.loyalties, ({ menu }: RootState) => menu.menuList],
  (rewards, menu) => rewards.map(reward => completed(reward, menu)),
);
