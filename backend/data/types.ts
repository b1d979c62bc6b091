/**
 * What the stores of a country sell. ./products and ./offers build these records from the shared structure
 * and the country's texts and prices; `menuOf(catalogue, store)` in ../rules/menu cuts them to one store.
 * Names are those of the wire, so that a change from the control page can be laid over a record as it comes.
 *
 *   const found = findSellable(menu, { menuable_type: 'PizzaVariant', menuable_id: 1203 });
 *   found?.product.name   // 'Pepperoni'
 *   found?.variant?.size  // 'family'
 */
import type {
  Crust,
  DispatchMethod,
  FoodType,
  IngredientCategory,
  OfferType,
  ProductCategory,
  SellableType,
  Size,
} from '../../wire/sets';

export interface Variant {
  /** The id, which cart lines and menu entries call `menuable_id`. */
  id: number;
  entry_id: number;
  product_id: number;
  menuable_type: 'PizzaVariant' | 'ComplementVariant';
  /**
   * The full name of a pizza, such as "Pepperoni familiar". Other variants only have the option's name, such as "1,5
   * L".
   */
  name: string;
  size?: Size;
  crust?: Crust;
  price: number;
  /** The price before the menu discount. */
  initial_price: number;
  hidden: boolean;
  available: boolean;
}

export interface Product {
  id: number;
  entry_id: number;
  /** The key of the product's picture. */
  key: string;
  menuable_type: 'Pizza' | 'Complement';
  category: ProductCategory;
  name: string;
  description: string | null;
  dropdown_text: string | null;
  side_category: 'sauce' | null;
  /** The price of the cheapest variant. */
  price: number;
  initial_price: number;
  variants: readonly Variant[] | undefined;
  product_hide: boolean;
  is_alcohol: boolean;
  food_type: readonly FoodType[];
  loyalty_multiplier: number;
  free_extras: number;
  unavailable_for_halves: boolean;
  unpermitted_modify_cheese: boolean;
  /** The ids of the ingredients. */
  recipe: readonly number[];
  pictured: boolean;
  available: boolean;
}

export interface Ingredient {
  id: number;
  key: string;
  name: string;
  category: IngredientCategory;
  /** Whether the ingredient is an extra. Extras cost money, unless they are the `base` of their category. */
  price_modifier: boolean;
  base: boolean;
  unavailable_for_halves: boolean;
  available: boolean;
}

export interface OfferChoice {
  id: number;
  menuable_type: SellableType;
  menuable_id: number;
  /** The amount that the choice adds to the offer's price. */
  delta: number;
}

export interface OfferStep {
  id: number;
  name: string;
  optional: boolean;
  choices: readonly OfferChoice[];
}

export interface Offer {
  id: number;
  key: string;
  offer_type: OfferType;
  name: string;
  description: string;
  variant_name: string;
  grouper: string | null;
  price: number;
  discount: number;
  customizable: boolean;
  free_extras: number;
  ingredients_enabled: readonly IngredientCategory[] | undefined;
  /** The lowest level of customers who can take the offer; 0 for everybody. */
  from_level: number;
  /** The factor by which the offer's points are multiplied; if absent, they count once. */
  loyalty_multiplier?: number;
  dispatch_method: DispatchMethod | 'both';
  steps: readonly OfferStep[];
  found_by_cart: boolean;
  expired: boolean;
  available: boolean;
}

/** A rule that makes a product cheaper if another one is in the cart. */
export interface CartRule {
  id: number;
  /** The id of the pizza variant that must be in the cart. */
  requires: number;
  menuable_type: SellableType;
  menuable_id: number;
  price: number;
}

export interface Catalogue {
  /** All lists are in the order of the menu. */
  products: readonly Product[];
  ingredients: readonly Ingredient[];
  offers: readonly Offer[];
  rules: readonly CartRule[];
}

/** The part of the catalogue that a store sells, with its records by id. */
export interface Menu extends Catalogue {
  productsById: ReadonlyMap<number, Product>;
  variantsById: ReadonlyMap<number, Variant>;
  ingredientsById: ReadonlyMap<number, Ingredient>;
  offersById: ReadonlyMap<number, Offer>;
}

export interface Expiring {
  /** The time at which it expires; if absent, it never does. */
  expires_at?: string;
}

export interface Coupon extends Expiring {
  id: number;
  code: string;
  kind: 'percentage' | 'amount';
  /** The discount in per cent or as an amount, depending on `kind`. */
  discount: number;
  minimum_bill?: number;
  /** The payment method that the coupon requires. */
  payment_method?: string;
  free_delivery?: boolean;
  override_minimum_price?: boolean;
  /** The only pizza size that is cheaper. The cart must contain such a pizza. */
  pizza_size?: Size;
  /** Whether this is the code with which a customer invites friends. */
  invitation?: boolean;
}

export interface GiftCard extends Expiring {
  code: string;
  /** The remaining amount. */
  amount: number;
}
