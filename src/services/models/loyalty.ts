import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/loyalty';

/** What points can buy at a store. */
export type Reward = CamelCased<wire.Reward>;

/** A level of the points programme, which customers reach by experience points. */
export type LoyaltyLevel = CamelCased<wire.LoyaltyLevel>;

export type LoyaltyBenefit = LoyaltyLevel['loyaltyBenefits'][number];
