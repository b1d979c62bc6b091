import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/loyalty';

/** A product that customers can buy with points. */
export interface Reward extends Omit<CamelCased<wire.Reward>, 'size' | 'crust'> {
  size?: string;
  crust?: string;
}

/** A level of the points programme. Customers reach it by experience points. */
export type LoyaltyLevel = CamelCased<wire.LoyaltyLevel>;

export type LoyaltyBenefit = LoyaltyLevel['loyaltyBenefits'][number];
