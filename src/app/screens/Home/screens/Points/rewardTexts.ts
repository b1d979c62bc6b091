import type { Reward } from '@services/models/loyalty';
import { getCrust, getSize } from '@translations/names';

/** What a customer reads about something that points can buy. */
export const rewardTexts = ({ name, productName, dropdownText, size, crust, ...reward }: Reward) => ({
  title: productName || name,
  variantName: dropdownText || name || `${getSize(size)} - ${getCrust(crust)}`,
  description: reward.description || reward.productDescription,
});
