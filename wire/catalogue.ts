import { z } from 'zod';
import type { Picture } from './pictures';
import {
  type Crust,
  type DispatchMethod,
  dispatchMethods,
  type FoodType,
  type IngredientCategory,
  type MenuableType,
  type OfferType,
  type ProductCategory,
  type SellableType,
  type Size,
  type Weekday,
} from './sets';

const id = z.string().regex(/^\d+$/, 'must be an id').transform(Number);

export const storeOnly = z.strictObject({ store_id: id });
export const perhapsStore = storeOnly.partial();
export const storeAndMethod = storeOnly.extend({ dispatch_method: z.enum(dispatchMethods) });
export const bannerQuery = storeAndMethod.extend({ category: z.literal('app') });

interface Priced {
  id: number;
  menuable_id: number;
  menuable_type: MenuableType;
  price: number;
  initial_price?: number;
  /** The discount in per cent, as a whole number. */
  menu_discount?: number;
  price_currency: string;
}

export interface MenuVariant extends Priced {
  menuable: {
    id: number;
    name: string;
    category?: ProductCategory;
    product_name?: string;
    product_id?: number;
    size?: Size;
    crust?: Crust;
    external_id?: number;
    hidden?: boolean;
    nutritional_info?: { id: number; calories: number; grams: number; portions: number | string };
  };
}

export interface MenuEntry extends Priced {
  description?: string | null;
  menuable: {
    id: number;
    name: string;
    description?: string | null;
    category: ProductCategory;
    side_category?: 'sauce' | null;
    dropdown_text?: string | null;
    product_hide?: boolean;
    is_alcohol?: boolean;
    food_type?: readonly FoodType[];
    loyalty_multiplier?: number;
    free_extras?: number;
    unavailable_for_halves?: boolean;
    pictures?: Picture[];
  };
  variants?: MenuVariant[];
}

export interface MenuIngredient {
  id: number;
  name: string;
  category: IngredientCategory;
  price_modifier: boolean;
  base: boolean;
  unavailable_for_halves: boolean;
  pictures?: Picture[];
}

export interface Recipe {
  unpermitted_modify_cheese: boolean;
  ingredients?: MenuIngredient[];
}

export interface Banner {
  id: number;
  active: boolean;
  name: string;
  category: 'app';
  bannerable_type: OfferType | MenuableType;
  /** The id of the offer, the product or the variant itself. */
  bannerable_id: number;
  bannerable: { id: number; product_id?: number };
  pictures?: Picture[];
  start_date: string;
  end_date: string;
  availability: readonly Weekday[];
  dispatch_method: DispatchMethod | 'both';
  url: string | null;
  position: number | null;
}

export interface Promotion {
  id: number;
  offer_type: OfferType;
  name: string;
  description: string;
  dropdown_text: string;
  variant_name: string;
  /** The app shows promotions with the same text as a single card. */
  grouper?: string | null;
  price: number;
  min_price: number;
  discount: number;
  price_currency: string;
  customizable: boolean;
  loyalty_multiplier: number;
  /** The lowest level of customers who can take the promotion. */
  loyalty_levels?: { id: number; name: string; level: number }[];
  pictures?: Picture[];
  dispatch_method: DispatchMethod | 'both';
  start_datetime: string;
  end_datetime: string;
}

export interface ProductOfferGroup {
  id: number;
  offer_group_id: number;
  menuable_type: SellableType;
  menuable_id: number;
  delta: number;
  menuable: {
    id: number;
    product_id: number;
    name: string;
    description?: string | null;
    category: ProductCategory;
    size?: Size;
    crust?: Crust;
    variant_name?: string;
    side_category?: 'sauce' | null;
    food_type?: readonly FoodType[];
    pictures?: Picture[];
  };
}

export interface OfferDetail {
  id: number;
  offer_type: OfferType;
  name: string;
  description: string;
  price: number;
  main_price?: number | null;
  customizable: boolean;
  free_extras: number;
  /**
   * The ingredients that may be changed: a list of categories, or a flag for each category. If absent, all may be
   * changed.
   */
  ingredients_enabled?: readonly IngredientCategory[] | Readonly<Record<string, boolean>>;
  pictures?: Picture[];
  groups: {
    id: number;
    name: string;
    optional_step: boolean;
    pictures?: Picture[];
    product_offer_groups: ProductOfferGroup[];
  }[];
}
