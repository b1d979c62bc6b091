import { DELIVERY_TYPES } from '@constants/delivery';
import { crusts, offerSteps, pizzaCategories, productCategories, sizes } from '@constants/products';
import { strings } from './app';

/**
 * Creates a lookup for the texts of the backend's values. Each text is read when it is needed, because the server can
 * replace it.
 */
const textLookup = (texts: Readonly<Record<string, () => string>>) => {
  const lookups = new Map(Object.entries(texts));
  return (value: string | null | undefined) => lookups.get(value ?? '')?.();
};

export const getSize = textLookup({
  [sizes.INDIVIDUAL]: strings.INDIVIDUAL,
  [sizes.PERSONAL]: strings.PERSONAL,
  [sizes.MEDIUM]: strings.MEDIUM,
  [sizes.REGULAR]: strings.REGULAR,
  [sizes.FAMILY]: strings.FAMILY,
  [sizes.EXTRA_LARGE]: strings.EXTRA_LARGE,
});

export const getCrust = textLookup({
  [crusts.TRADITIONAL]: strings.TRADITIONAL,
  [crusts.THIN]: strings.THIN,
  [crusts.STUFFED]: strings.STUFFED,
  [crusts.PARMESAN]: strings.PARMESAN,
  [crusts.PHILADELPHIA]: strings.PHILADELPHIA,
  [crusts.ORIGINAL]: strings.ORIGINAL,
  [crusts.CAULIFLOWER]: strings.CAULIFLOWER,
  [crusts.PARMESAN_BASE]: strings.PARMESAN_BASE,
  [crusts.PEPPERONI]: strings.PEPPERONI,
});

/** The names of the ways of delivery. */
export const getDeliveryType = textLookup({
  [DELIVERY_TYPES.KZ_DELIVERY]: strings.DELIVERY,
  [DELIVERY_TYPES.IN_STORE]: strings.IN_STORE,
  [DELIVERY_TYPES.HOTSPOT]: strings.HOTSPOT,
  [DELIVERY_TYPES.ZIDURUVAR]: strings.ZIDURUVAR,
});

/** The name of a category in the plural. */
export const getCategoryTitle = textLookup({
  [productCategories.PIZZA]: strings.PIZZA_CATEGORY,
  [productCategories.DESSERT]: strings.DESSERT_CATEGORY,
  [productCategories.DRINK]: strings.DRINK_CATEGORY,
  [productCategories.SIDE]: strings.SIDE_CATEGORY,
  [productCategories.EXTRA]: strings.EXTRA_CATEGORY,
});

/** The name of a category in the singular, with its article. */
export const getSingleCategory = textLookup({
  [productCategories.PIZZA]: strings.SINGLE_PIZZA_CATEGORY,
  [productCategories.DESSERT]: strings.SINGLE_DESSERT_CATEGORY,
  [productCategories.DRINK]: strings.SINGLE_DRINK_CATEGORY,
  [productCategories.SIDE]: strings.SINGLE_SIDE_CATEGORY,
  [productCategories.EXTRA]: strings.SINGLE_EXTRA_CATEGORY,
});

/** Uses the same text for all categories of pizzas. */
const ofPizzas = (text: () => string) =>
  Object.fromEntries(Object.values(pizzaCategories).map(category => [category, text]));

/** The name of an offer's step, by the category of its products. */
export const getStepCategoryName = textLookup({
  ...ofPizzas(strings.PIZZA_CATEGORY),
  [productCategories.DESSERT]: strings.DESSERT_CATEGORY,
  [productCategories.DRINK]: strings.DRINK_CATEGORY,
  [productCategories.SIDE]: strings.SIDE_CATEGORY,
  [productCategories.EXTRA]: strings.SIDE_CATEGORY,
  [offerSteps.OPTIONAL_STEP]: strings.STEP_OPTIONAL_CATEGORY,
});

/** The title of an offer's step, which asks the customer to choose. */
export const getStepCategoryTitle = textLookup({
  ...ofPizzas(strings.STEP_PIZZA_CATEGORY),
  [productCategories.DESSERT]: strings.STEP_DESSERT_CATEGORY,
  [productCategories.DRINK]: strings.STEP_DRINK_CATEGORY,
  [productCategories.SIDE]: strings.STEP_SIDE_CATEGORY,
  [productCategories.EXTRA]: strings.STEP_SIDE_CATEGORY,
  [offerSteps.OPTIONAL_STEP]: strings.STEP_OPTIONAL_CATEGORY,
});

export const getDay = textLookup({
  monday: strings.MONDAY,
  tuesday: strings.TUESDAY,
  wednesday: strings.WEDNESDAY,
  thursday: strings.THURSDAY,
  friday: strings.FRIDAY,
  saturday: strings.SATURDAY,
  sunday: strings.SUNDAY,
});

export const getShortDay = textLookup({
  monday: strings.SHORT_MONDAY,
  tuesday: strings.SHORT_TUESDAY,
  wednesday: strings.SHORT_WEDNESDAY,
  thursday: strings.SHORT_THURSDAY,
  friday: strings.SHORT_FRIDAY,
  saturday: strings.SHORT_SATURDAY,
  sunday: strings.SHORT_SUNDAY,
});
