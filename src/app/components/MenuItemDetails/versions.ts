import { formatMoney } from '@utils/money';
import { getVariantName } from '@utils/variantName';

/** A variant of a product, or an offer of a group. */
export interface Version {
  id: number;
  dropdownText?: string | null;
  name?: string;
  price: number;
}

export const versionWithPrice = (version: Version) =>
  `${getVariantName(version)} ${formatMoney(version.price).trim()}`;
