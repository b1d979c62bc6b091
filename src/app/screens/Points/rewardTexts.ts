import type { Reward } from '@services/models/loyalty';
import { getCrust, getSize } from '@translations/names';
import { strings } from './strings';

/** What a customer reads about something that points can buy. */
export const rewardTexts = ({ name, productName, dropdownText, size, crust, ...reward }: Reward) => {
  const title = productName || name || '';
  return {
    title,
    variantName: dropdownText || name || [getSize(size), getCrust(crust)].filter(Boolean).join(' - '),
    description: reward.description || reward.productDescription,
    /** Tells pizzas of one name apart by their size. */
    redeemLabel: [
      `${strings.REDEEM()} ${title}`,
      size && strings.PIZZA_SIZE(getSize(size)),
      strings.CRUSTO_POINTS_NUMBER(reward.points),
    ]
      .filter(Boolean)
      .join(', '),
  };
};
