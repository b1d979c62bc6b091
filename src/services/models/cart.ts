import type { DeliveryType } from '@constants/delivery';
import type { INGREDIENT_ACTIONS } from '@constants/pizzas';
import type { CamelCased } from '@utils/keyCase';
import type { SuggestedPromotion } from '@wire/suggestions';
import type { Picture } from './picture';

/** An ingredient that differs from a pizza's recipe. */
export interface Ingredient {
  id: number;
  name: string;
  action: (typeof INGREDIENT_ACTIONS)[keyof typeof INGREDIENT_ACTIONS];
  /** The number of portions: 1 or 2. */
  quantity?: number;
}

export interface PizzaHalf {
  menuableId: number;
  menuableType: string;
  name: string;
  ingredients?: Ingredient[];
}

/** A product that comes with another one, such as a sauce. */
export interface SideProduct {
  menuableId: number;
  menuableType: string;
  name?: string;
}

export interface Contact {
  name: string;
  email: string;
}

/** A larger size or a better crust that is offered for a line. Exactly one of `size` and `crust` is set. */
export interface UpsellingVariant {
  menuableId: number;
  size?: string;
  crust?: string;
  deltaPrice: number;
  /** For a combo, the product that the upgrade replaces. */
  groupProduct?: { menuableId: number; offerGroupId: number };
}

export interface AppliedCoupon {
  id: number;
  code: string;
  value: number;
  paymentMethod?: string | null;
  overrideMinimumPrice?: boolean;
}

/** A promotion that has lowered the price of a line or a cart. */
export interface AppliedPromo {
  type: string;
  id: number;
  appliedCoupon?: AppliedCoupon;
}

/** The fields that all kinds of lines share. */
interface Line {
  name: string;
  description?: string;
  variantName?: string;
  quantity: number;
  /** The price of one unit. */
  price?: number;
  subtotal?: number;
  discount?: number;
  total: number;
  pointsSpent?: number;
  withLoyalty?: boolean;
  loyaltyMultiplier?: number;
  appliedPromos?: AppliedPromo[];
  pictures?: Picture[];
  /** The place in the app where the line was added, for analytics. */
  typeProduct?: string;
}

/** The offered upgrade of a line, and what is needed to undo an accepted one. */
interface Upgradable {
  upsellingVariant?: UpsellingVariant;
  upsellingVariantUndo?: { variant: UpsellingVariant; undo: UpsellingVariant };
}

/** A product with the choices that the customer has made for it. */
export interface CartComposition {
  menuableId: number;
  menuableType: string;
  productMenuableId?: number;
  category?: string;
  size?: string;
  crust?: string;
  ingredients?: Ingredient[];
  halves?: { left: PizzaHalf; right: PizzaHalf };
  side?: SideProduct;
}

export interface ProductLine extends Line, CartComposition, Upgradable {
  /** The id of the promotion that sets the price. */
  ruleId?: number | null;
}

/** A product that the customer has chosen in a step of a combo. */
export interface GroupProduct extends CartComposition {
  offerGroupId: number;
  name: string;
  variantName?: string;
  description?: string;
  quantity?: number;
  /** The product's price without the choice's surcharge on the combo. */
  subtotal?: number;
  total?: number;
}

export interface OfferLine extends Line, Upgradable {
  offerId: number;
  offerType: string;
  /** The lowest price, before surcharges and extras. */
  minPrice?: number;
  groupProducts: GroupProduct[];
}

export interface GiftCardLine extends Line {
  isGiftCard: true;
  /** The app's own number for each gift card in a cart. */
  giftCardId: number;
  amount: number;
  /** The customer who buys the card. Visitors add their e-mail address with the order. */
  buyer: { name: string; email?: string };
  receiver: Contact;
  message?: string;
}

/** A line of a cart or an order, with its prices. */
export type CartLine = ProductLine | OfferLine | GiftCardLine;

type Unpriced<Priced extends Line> = Omit<Priced, 'total'> & { total?: number };

/** A line that hasn't been priced yet. */
export type NewProductLine = Unpriced<ProductLine>;
export type NewOfferLine = Unpriced<OfferLine>;
export type NewGiftCardLine = Unpriced<GiftCardLine>;
export type NewLine = NewProductLine | NewOfferLine | NewGiftCardLine;

export const isOfferLine = <Line extends NewLine>(
  line: Line,
): line is Extract<Line, Pick<OfferLine, 'offerId'>> => 'offerId' in line;

export const isGiftCardLine = <Line extends NewLine>(
  line: Line,
): line is Extract<Line, Pick<GiftCardLine, 'isGiftCard'>> => 'isGiftCard' in line;

export const isProductLine = <Line extends NewLine>(
  line: Line,
): line is Extract<Line, Pick<ProductLine, 'menuableId'>> => 'menuableId' in line;

/** An offer that the backend proposes because the cart contains its products. */
export type OfferProposal = CamelCased<SuggestedPromotion>;

/** A proposed promotion that the customer has accepted. */
export interface SelectedPromo extends OfferProposal {
  /** The lines that the promotion has replaced, one for each unit. */
  taken: readonly NewLine[];
}

export interface Tax {
  description: string;
  value: number;
  charge: number;
}

/** What prices depend on: the store, the way of delivery and the customer. */
export interface PricedFor {
  storeId: number;
  type: DeliveryType;
  /** The id of the customer or guest, for whom the backend may have prices of their own. */
  externalId?: string;
  /** The number of the session, because the backend gives a visitor's prices for a token that it refuses. */
  session: number;
}

/** The prices of the whole cart. `total` is the amount to pay without the tip. */
export interface Prices {
  items: CartLine[];
  appliedPromos?: AppliedPromo[];
  appliedTaxes?: Tax[];
  giftCard?: { code: string; amount: number };
  subtotal?: number;
  discount?: number;
  delivery?: number;
  total: number;
  quantity?: number;
  pointsSpent?: number;
  currency?: string;
  typeProduct?: string;
  pricedFor?: PricedFor;
}
