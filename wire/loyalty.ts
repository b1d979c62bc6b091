import { z } from 'zod';
import type { Picture } from './pictures';
import type { Crust, ProductCategory, SellableType, Size, Weekday } from './sets';

export const rewardsQuery = z.strictObject({
  store_id: z.string().regex(/^\d+$/, 'must be an id').transform(Number).optional(),
});

/** A product that points can buy. */
export interface Reward {
  id: number;
  name?: string;
  description?: string;
  category: ProductCategory;
  menuable_type: SellableType;
  menuable_id: number;
  product_id?: number;
  points: number;
  size?: Size;
  crust?: Crust;
  product_name?: string;
  product_description?: string;
  dropdown_text?: string | null;
  pictures?: Picture[];
}

export interface LoyaltyBenefit {
  name: string;
  description: string;
  category: 'pizza' | 'extra' | 'delivery';
  /** The discount in per cent. */
  discount: number;
  /** The products that are cheaper, with their ids in the menu. */
  products: { id: number; name: string }[];
  pizza_size?: Size;
  min_amount?: number;
  enabled_today: boolean;
  anniversary?: boolean;
  birthdate?: boolean;
  free_delivery_days?: readonly Weekday[];
  comp_id?: number | null;
}

export interface LoyaltyLevel {
  id: number;
  name: string;
  description: string;
  /** The level: 0 for guests, 1 for bronze, 2 for silver, 3 for gold. */
  level: number;
  /** The experience points at which the level starts. */
  min_points: number;
  loyalty_benefits: LoyaltyBenefit[];
}
