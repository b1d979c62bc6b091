import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/catalogue';
import type { Picture } from './picture';

/** A variant of a product: a pizza's size and crust, a drink's size, or a side's sauce. */
export interface MenuVariant {
  id: number;
  name?: string;
  menuableId: number;
  menuableType: string;
  price: number;
  priceCurrency: string;
  initialPrice?: number;
  /** The discount as a whole percentage. */
  menuDiscount?: number;
  menuable: Partial<Omit<CamelCased<wire.MenuVariant['menuable']>, 'id'>> & { id: number };
}

/** A product of the store's menu. */
export interface MenuEntry extends Omit<CamelCased<wire.MenuEntry>, 'variants'> {
  variants?: MenuVariant[];
  /** The id of the variant that the customer has chosen, or that a link has selected. */
  selectedVariantId?: number;
}

/** A product that is offered before the checkout. */
export interface PromotedProduct extends MenuEntry {
  /** Whether the customer has added it to the cart. */
  isAddedPromotedProduct: boolean;
}

/** A product that is suggested because of the cart's contents. */
export interface Suggestion {
  id: number;
  name: string;
  description: string;
  pictures: readonly Picture[];
  price: number;
  /** The product's price in points. */
  pointsSpent: number;
  /** The product on the menu; absent while the customer can't buy it. */
  entry?: MenuEntry;
}

/** An ingredient that a store offers, or that belongs to a pizza's recipe. */
export type CatalogueIngredient = CamelCased<wire.MenuIngredient>;

export type Recipe = Required<CamelCased<wire.Recipe>>;

export type Banner = Omit<CamelCased<wire.Banner>, 'bannerableType'> & { bannerableType: string };

type SinglePromotion = CamelCased<wire.Promotion>;

/** A promotion of the menu. Promotions of the same group are shown as one, with all of them as its variants. */
export interface Promotion extends SinglePromotion {
  variants?: SinglePromotion[];
  selectedPromotionVariantId?: number;
}

/** Everything that a store sells for one way of delivery. */
export interface Catalogue {
  menuList: readonly MenuEntry[];
  ingredients: readonly CatalogueIngredient[];
  promotions: readonly Promotion[];
  banners: readonly Banner[];
}
