import { formatMoney } from '@utils/money';
import { getVariantName } from '@utils/variantName';

/** One way to have a product or an offer. */
export interface Version {
  id: number;
  dropdownText?: string | null;
  name?: string;
  price: number;
}

export const versionWithPrice = (version: Version) =>
  `${getVariantName(version)} ${formatMoney(version.price).trim()}`;
