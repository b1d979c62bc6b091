import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/loyalty';

/** What points can buy at a store. */
export interface Reward extends Omit<CamelCased<wire.Reward>, 'size' | 'crust'> {
  size?: string;
  crust?: string;
}

/** A level of the points programme, which customers reach by experience points. */
export type LoyaltyLevel = CamelCased<wire.LoyaltyLevel>;

export type LoyaltyBenefit = LoyaltyLevel['loyaltyBenefits'][number];
