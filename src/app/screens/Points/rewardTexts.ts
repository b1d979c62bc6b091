import type { Reward } from '@services/models/loyalty';
import { getCrust, getSize } from '@translations/names';
import { strings } from './strings';

/** Returns the texts about a product that points can buy. */
export const rewardTexts = ({ name, productName, dropdownText, size, crust, ...reward }: Reward) => {
  const title = productName || name || '';
  return {
    title,
    variantName: dropdownText || name || [getSize(size), getCrust(crust)].filter(Boolean).join(' - '),
    description: reward.description || reward.productDescription,
    /**
     * The button's label for screen readers. It includes the size, because pizzas of different sizes have the same
     * name.
     */
    redeemLabel: [
      `${strings.REDEEM()} ${title}`,
      size && strings.PIZZA_SIZE(getSize(size)),
      strings.CRUSTO_POINTS_NUMBER(reward.points),
    ]
      .filter(Boolean)
      .join(', '),
  };
};
