/*
 * Checks the settings in two groups, one for the app's core and one for orders, and joins them
 * into a single schema. The static types are inferred from the schemas, so a field is changed in
 * one place. These are plain `z.object` schemas: an unknown setting is dropped from the result and
 * does not make parsing fail.
 */
import { z } from 'zod';

/**
 * A string such as "12.50" passes but stays a string, so code that calculates with it must convert
 * it first.
 */
const money = z.union([z.number(), z.string().regex(/^\d+(\.\d+)?$/)]);
/**
 * Hours need their leading zero: "08:30" passes, "8:30" fails.
 */
const timeOfDay = z.string().regex(/^\d\d:\d\d$/);

export const coreSettings = z.object({
  check_update: z.string(),
  app_url: z.string().optional(),
  show_app_free_pizza_coupon_modal: z.boolean(),
  percentage_discount_per_invitation: z.number(),
  max_alcohol_items: z.int().optional(),
  opening_alcohol_time: timeOfDay.optional(),
  closing_alcohol_time: timeOfDay.optional(),
  minimum_value_for_free_delivery: z.number(),
  minimum_ingredients_for_byop_pizza: z.int(),
  maximum_ingredients_for_byop_pizza: z.int(),
  ingredient_personal_price: z.number(),
  ingredient_personal_premium_price: z.number(),
  ingredient_individual_price: z.number(),
  ingredient_individual_premium_price: z.number(),
  ingredient_regular_price: z.number(),
  ingredient_regular_premium_price: z.number(),
  ingredient_medium_price: z.number(),
  ingredient_medium_premium_price: z.number(),
  ingredient_family_price: z.number(),
  ingredient_family_premium_price: z.number(),
  ingredient_extra_large_price: z.number(),
  ingredient_extra_large_premium_price: z.number(),
  pizza_variants_translator: z.record(z.string(), z.string()).optional(),
  gift_cards_active: z.boolean(),
  gift_cards_discount_title: z.string().optional(),
  gift_cards_expiration_months: z.int(),
  /** The gift cards' prices, and the values that they have for the receiver. */
  gift_cards_amounts: z.array(z.strictObject({ selling_price: money, showing_price: money })),
});

/**
 * The order delay must be whole days in hours, so 48 passes and 36 fails.
 */
export const ordersSettings = z.object({
  points_convert_factor: z.number(),
  max_hours_order_delay: z.int().multipleOf(24),
  min_price_for_delivery: z.number(),
  min_price_with_points: z.number(),
});

/**
 * If both groups had a key of the same name, the one from `ordersSettings` would win.
 */
export const settings = coreSettings.extend(ordersSettings.shape);

export type CoreSettings = z.infer<typeof coreSettings>;
export type OrdersSettings = z.infer<typeof ordersSettings>;
export type Settings = z.infer<typeof settings>;
