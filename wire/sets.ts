/** The fixed sets of values that the app and the backend exchange. Schemas check against them, and types use them. */

export const countries = ['cl', 'cr', 'pa', 'gt', 'es', 'pt'] as const;

export const sizes = ['personal', 'individual', 'regular', 'medium', 'family', 'extra_large'] as const;

export const crusts = [
  'traditional',
  'thin',
  'stuffed',
  'parmesan',
  'philadelphia',
  'original',
  'cauliflower',
  'parmesan_base',
  'pepperoni',
] as const;

export const pizzaCategories = ['pizza', 'premium', 'specialty', 'byop', 'by_halves'] as const;

export const complementCategories = ['side', 'drink', 'dessert', 'extra', 'sauce'] as const;

export const menuableTypes = ['Pizza', 'PizzaVariant', 'Complement', 'ComplementVariant'] as const;

/** The kinds of products in a cart. A pizza always has a size and a crust. */
export const sellableTypes = ['PizzaVariant', 'Complement', 'ComplementVariant'] as const;

export const offerTypes = ['Offer', 'Combo'] as const;

export const ingredientCategories = [
  'base_sauce',
  'extra_sauce',
  'base_cheese',
  'meat',
  'vegetable',
  'extra_cheese',
  'premium',
  'shots',
  'not_ingredient',
] as const;

export const ingredientActions = ['add', 'remove'] as const;

export const foodTypes = ['mild', 'spicy', 'hot', 'vegetarian', 'vegan'] as const;

/** The ways of getting an order that the catalogue, carts and orders use. */
export const dispatchMethods = ['kz_delivery', 'in_store'] as const;

/** The ways of getting an order that customers can choose, which include public places on foot and by car. */
export const dispatchTypes = ['kz_delivery', 'in_store', 'hotspot', 'ziduruvar'] as const;

/** The payment methods, in the order in which the app shows them. */
export const paymentMethods = [
  'cash',
  'credit',
  'web_online',
  'oneclick',
  'sodexo',
  'fpay',
  'paypal',
  'bizum',
  'apple_pay',
] as const;

export const weekdays = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const;

export const pictureCategories = ['icon', 'photo', 'photo_app', 'pizza_edit'] as const;

export type Country = (typeof countries)[number];
export type Size = (typeof sizes)[number];
export type Crust = (typeof crusts)[number];
export type PizzaCategory = (typeof pizzaCategories)[number];
export type ComplementCategory = (typeof complementCategories)[number];
export type ProductCategory = PizzaCategory | ComplementCategory;
export type MenuableType = (typeof menuableTypes)[number];
export type SellableType = (typeof sellableTypes)[number];
export type OfferType = (typeof offerTypes)[number];
export type IngredientCategory = (typeof ingredientCategories)[number];
export type FoodType = (typeof foodTypes)[number];
export type DispatchMethod = (typeof dispatchMethods)[number];
export type DispatchType = (typeof dispatchTypes)[number];
export type Weekday = (typeof weekdays)[number];
export type PictureCategory = (typeof pictureCategories)[number];
export type PaymentMethod = (typeof paymentMethods)[number];
