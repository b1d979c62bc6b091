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
  /** The `menuable_id` of lines and menu entries. */
  id: number;
  entry_id: number;
  product_id: number;
  menuable_type: 'PizzaVariant' | 'ComplementVariant';
  /** Of a pizza "Pepperoni familiar", of anything else only the option: "1,5 L". */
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
  /** Names its picture. */
  key: string;
  menuable_type: 'Pizza' | 'Complement';
  category: ProductCategory;
  name: string;
  description: string | null;
  dropdown_text: string | null;
  side_category: 'sauce' | null;
  /** The lowest price at which it can be had. */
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
  /** Ids of ingredients. */
  recipe: readonly number[];
  pictured: boolean;
  available: boolean;
}

export interface Ingredient {
  id: number;
  key: string;
  name: string;
  category: IngredientCategory;
  /** An extra: counted and charged, unless it is the `base` of its category. */
  price_modifier: boolean;
  base: boolean;
  unavailable_for_halves: boolean;
  available: boolean;
}

export interface OfferChoice {
  id: number;
  menuable_type: SellableType;
  menuable_id: number;
  /** What it adds to the price of the offer. */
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
  /** The lowest level of customers who may take it; 0 for everybody. */
  from_level: number;
  /** How many times it counts for points; once without it. */
  loyalty_multiplier?: number;
  dispatch_method: DispatchMethod | 'both';
  steps: readonly OfferStep[];
  found_by_cart: boolean;
  expired: boolean;
  available: boolean;
}

/** A product at a special price beside another one. */
export interface CartRule {
  id: number;
  /** The pizza variant that must be in the cart. */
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

/** A catalogue cut to one store, with its records by id. */
export interface Menu extends Catalogue {
  productsById: ReadonlyMap<number, Product>;
  variantsById: ReadonlyMap<number, Variant>;
  ingredientsById: ReadonlyMap<number, Ingredient>;
  offersById: ReadonlyMap<number, Offer>;
}

export interface Expiring {
  /** A date-time; without one it holds for good. */
  expires_at?: string;
}

export interface Coupon extends Expiring {
  id: number;
  code: string;
  kind: 'percentage' | 'amount';
  /** Per cent or money, as `kind` says. */
  discount: number;
  minimum_bill?: number;
  /** The method key to which it is bound. */
  payment_method?: string;
  free_delivery?: boolean;
  override_minimum_price?: boolean;
  /** Only these pizzas are cheaper, and one of them must be in the cart. */
  pizza_size?: Size;
  /** The code of a customer who invites others. */
  invitation?: boolean;
}

export interface GiftCard extends Expiring {
  code: string;
  /** What is left on it. */
  amount: number;
}
