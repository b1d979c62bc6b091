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

/** The categories of products and of the menu's offers. */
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

/** The side of a pizza that an ingredient is on, or that the customer is designing. */
export const sides = {
  LEFT: 'left',
  RIGHT: 'right',
  ALL: 'all',
} as const;

export type Side = (typeof sides)[keyof typeof sides];

/** The values of `menuableType`, which tells the type of a product, a variant or a cart line. */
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

/** The uses for which the backend crops a picture. */
export const imageCategories = {
  ICON: 'icon',
  PHOTO: 'photo',
  PHOTO_APP: 'photo_app',
  PIZZA_EDIT: 'pizza_edit',
} as const;

/** The sizes of a picture's thumbnails. */
export const sizeImage = {
  LARGE: 'large',
  MEDIUM: 'medium',
  SMALL: 'small',
  EXTRA_LARGE: 'extra_large',
} as const;

/** The category of an offer's optional steps. */
export const offerSteps = { OPTIONAL_STEP: 'optionalStep' } as const;

/** The maximum number of offers that the customer can choose from in a group of promotions. */
export const MAX_NUM_OFFER_VARIANTS = 3;

type Key = string | null | undefined;

/** The sizes in the order in which they are offered. */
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

/** Whether a pizza has a recipe of its own, unlike one that the customer designs. */
export const isRealPizza = (category: Key) =>
  category === pizzaCategories.PIZZA ||
  category === pizzaCategories.PREMIUM ||
  category === pizzaCategories.SPECIALTY;

export const isVariant = (menuableType: Key) =>
  menuableType === productTypes.PIZZA_VARIANT || menuableType === productTypes.COMPLEMENT_VARIANT;

export const isByHalvesCategory = (category: Key) => category === pizzaCategories.BY_HALVES;

export const isMakeYourPizzaCategory = (category: Key) => category === pizzaCategories.MAKE_YOUR_PIZZA;
