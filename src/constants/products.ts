export const sizes = {
  PERSONAL: 'personal',
  INDIVIDUAL: 'individual',
  REGULAR: 'regular',
  MEDIUM: 'medium',
  FAMILY: 'family',
  EXTRA_LARGE: 'extra_large',
} as const;

export const crusts = {
  TRADITIONAL: 'traditional',
  THIN: 'thin',
  STUFFED: 'stuffed',
  PARMESAN: 'parmesan',
  PHILADELPHIA: 'philadelphia',
  ORIGINAL: 'original',
  CAULIFLOWER: 'cauliflower',
  PARMESAN_BASE: 'parmesan_base',
  PEPPERONI: 'pepperoni',
} as const;

/** The categories of products, and of the menu's sections of offers. */
export const productCategories = {
  PIZZA: 'pizza',
  DESSERT: 'dessert',
  SIDE: 'side',
  DRINK: 'drink',
  EXTRA: 'extra',
  SAUCE: 'sauce',
  OFFERS: 'offers',
  COMBO: 'combo',
  PROMOTION: 'promotions',
} as const;

export const pizzaCategories = {
  PIZZA: 'pizza',
  MAKE_YOUR_PIZZA: 'byop',
  BY_HALVES: 'by_halves',
  PREMIUM: 'premium',
  SPECIALTY: 'specialty',
} as const;

/** Where on a pizza an ingredient goes, and which part of it is being made. */
export const sides = {
  LEFT: 'left',
  RIGHT: 'right',
  ALL: 'all',
} as const;

export type Side = (typeof sides)[keyof typeof sides];

/** The `menuableType` of a product, a variant or a line of the cart. */
export const productTypes = {
  PIZZA: 'Pizza',
  PIZZA_VARIANT: 'PizzaVariant',
  COMPLEMENT: 'Complement',
  COMPLEMENT_VARIANT: 'ComplementVariant',
  OFFER: 'Offer',
} as const;

export const offerTypes = {
  PROMOTION: 'Offer',
  COMBO: 'Combo',
  QUICK_ORDER: 'QuickOrder',
  RULE: 'Rule',
} as const;

/** What a picture is cut for. */
export const imageCategories = {
  ICON: 'icon',
  PHOTO: 'photo',
  PHOTO_APP: 'photo_app',
  PIZZA_EDIT: 'pizza_edit',
} as const;

/** A picture's thumbnails. */
export const sizeImage = {
  LARGE: 'large',
  MEDIUM: 'medium',
  SMALL: 'small',
  EXTRA_LARGE: 'extra_large',
} as const;

/** How the steps of an offer that may be left out are named among the categories. */
export const offerSteps = { OPTIONAL_STEP: 'optionalStep' } as const;

/** How many offers of a group a promotion lets the customer choose from. */
export const MAX_NUM_OFFER_VARIANTS = 3;

type Key = string | null | undefined;

/** In the order in which they are offered. */
export const sizesArray: readonly string[] = Object.values(sizes);
export const crustsArray: readonly string[] = Object.values(crusts);

/** The sections of products on the menu, in their order. */
export const categoriesOrder = [
  productCategories.PIZZA,
  productCategories.SIDE,
  productCategories.DRINK,
  productCategories.DESSERT,
  productCategories.EXTRA,
] as const;

export const isOffer = (type: Key) => type === offerTypes.PROMOTION || type === offerTypes.COMBO;

export const isPizza = (menuableType: Key) =>
  menuableType === productTypes.PIZZA || menuableType === productTypes.PIZZA_VARIANT;

export const isPizzaCategory = (category: Key) => category === pizzaCategories.PIZZA;

/** A pizza with a recipe of its own. */
export const isRealPizza = (category: Key) =>
  category === pizzaCategories.PIZZA ||
  category === pizzaCategories.PREMIUM ||
  category === pizzaCategories.SPECIALTY;

export const isVariant = (menuableType: Key) =>
  menuableType === productTypes.PIZZA_VARIANT || menuableType === productTypes.COMPLEMENT_VARIANT;

export const isByHalvesCategory = (category: Key) => category === pizzaCategories.BY_HALVES;

export const isMakeYourPizzaCategory = (category: Key) => category === pizzaCategories.MAKE_YOUR_PIZZA;
