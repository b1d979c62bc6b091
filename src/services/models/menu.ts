import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/catalogue';
import type { Picture } from './picture';

/** One way to have a product: a size and crust of a pizza, a version of a drink, or a side with a sauce. */
export interface MenuVariant {
  id: number;
  name?: string;
  menuableId: number;
  menuableType: string;
  price: number;
  priceCurrency: string;
  initialPrice?: number;
  /** Whole per cent. */
  menuDiscount?: number;
  menuable: Partial<Omit<CamelCased<wire.MenuVariant['menuable']>, 'id'>> & { id: number };
}

/** A product of the store's menu. */
export interface MenuEntry extends Omit<CamelCased<wire.MenuEntry>, 'variants'> {
  variants?: MenuVariant[];
  /** The one that the customer has been led to, or has chosen. */
  selectedVariantId?: number;
}

/** One that is offered before the checkout. */
export interface PromotedProduct extends MenuEntry {
  /** The customer has put it into the cart. */
  isAddedPromotedProduct: boolean;
}

/** A product that goes well with what is in the cart. */
export interface Suggestion {
  id: number;
  name: string;
  description: string;
  pictures: readonly Picture[];
  price: number;
  /** What it costs where points pay for it. */
  pointsSpent: number;
  /** As the menu sells it; absent while the customer can't have it. */
  entry?: MenuEntry;
}

/** What a store can put on a pizza, or what a pizza's recipe has. */
export type CatalogueIngredient = CamelCased<wire.MenuIngredient>;

export type Recipe = Required<CamelCased<wire.Recipe>>;

export type Banner = Omit<CamelCased<wire.Banner>, 'bannerableType'> & { bannerableType: string };

type SinglePromotion = CamelCased<wire.Promotion>;

/** Promotions of one group stand as one, with all of them as its variants. */
export interface Promotion extends SinglePromotion {
  variants?: SinglePromotion[];
  selectedPromotionVariantId?: number;
}

/** All that is sold at a store for one way to the customer. */
export interface Catalogue {
  menuList: readonly MenuEntry[];
  ingredients: readonly CatalogueIngredient[];
  promotions: readonly Promotion[];
  banners: readonly Banner[];
}
