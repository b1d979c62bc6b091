/** The closed sets of values on the wire. Schemas check against them, data are typed by them. */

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

/** What can stand in a cart: a pizza is bought in a size and a crust. */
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

/** How an order reaches the customer, as the catalogue, carts and orders say it. */
export const dispatchMethods = ['kz_delivery', 'in_store'] as const;

/** The same as a customer chooses it: public points and car points come on top. */
export const dispatchTypes = ['kz_delivery', 'in_store', 'hotspot', 'ziduruvar'] as const;

/** In the order of display. */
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
