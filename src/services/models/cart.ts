import type { DeliveryType } from '@constants/delivery';
import type { INGREDIENT_ACTIONS } from '@constants/pizzas';
import type { CamelCased } from '@utils/keyCase';
import type { SuggestedPromotion } from '@wire/suggestions';
import type { Picture } from './picture';

/** A change to a pizza's recipe. */
export interface Ingredient {
  id: number;
  name: string;
  action: (typeof INGREDIENT_ACTIONS)[keyof typeof INGREDIENT_ACTIONS];
  /** 2 is a double portion. */
  quantity?: number;
}

export interface PizzaHalf {
  menuableId: number;
  menuableType: string;
  name: string;
  ingredients?: Ingredient[];
}

/** What comes with a product, such as its sauce. */
export interface SideProduct {
  menuableId: number;
  menuableType: string;
  name?: string;
}

export interface Contact {
  name: string;
  email: string;
}

/** The bigger size or better crust that is offered for a line; exactly one of `size` and `crust` is set. */
export interface UpsellingVariant {
  menuableId: number;
  size?: string;
  crust?: string;
  deltaPrice: number;
  /** Of a combo: the product that it stands for. */
  groupProduct?: { menuableId: number; offerGroupId: number };
}

export interface AppliedCoupon {
  id: number;
  code: string;
  value: number;
  paymentMethod?: string | null;
  overrideMinimumPrice?: boolean;
}

/** What has made a line or a cart cheaper. */
export interface AppliedPromo {
  type: string;
  id: number;
  appliedCoupon?: AppliedCoupon;
}

/** What every line has, whatever it is of. */
interface Line {
  name: string;
  description?: string;
  variantName?: string;
  quantity: number;
  /** Of one. */
  price?: number;
  subtotal?: number;
  discount?: number;
  total: number;
  pointsSpent?: number;
  withLoyalty?: boolean;
  loyaltyMultiplier?: number;
  appliedPromos?: AppliedPromo[];
  pictures?: Picture[];
  /** Where the line was added from; only analytics reads it. */
  typeProduct?: string;
}

/** An offer of a better variant, and the way back from one that was taken. */
interface Upgradable {
  upsellingVariant?: UpsellingVariant;
  upsellingVariantUndo?: { variant: UpsellingVariant; undo: UpsellingVariant };
}

/** What makes a product the one that the customer has put together. */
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
  /** The cart rule that gives it its price. */
  ruleId?: number | null;
}

/** A product that was chosen in a step of a combo. */
export interface GroupProduct extends CartComposition {
  offerGroupId: number;
  name: string;
  variantName?: string;
  description?: string;
  quantity?: number;
  /** Without what the choice adds to the combo's price. */
  subtotal?: number;
  total?: number;
}

export interface OfferLine extends Line, Upgradable {
  offerId: number;
  offerType: string;
  /** Before surcharges and extras. */
  minPrice?: number;
  groupProducts: GroupProduct[];
}

export interface GiftCardLine extends Line {
  isGiftCard: true;
  /** Tells gift cards of one cart apart; a counter of the app. */
  giftCardId: number;
  amount: number;
  /** Visitors give their e-mail with the order. */
  buyer: { name: string; email?: string };
  receiver: Contact;
  message?: string;
}

/** A priced line of the cart, or of an order. */
export type CartLine = ProductLine | OfferLine | GiftCardLine;

type Unpriced<Priced extends Line> = Omit<Priced, 'total'> & { total?: number };

/** A line on its way to be priced. */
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

/** An offer that fits products of the cart. */
export type OfferProposal = CamelCased<SuggestedPromotion>;

/** A promotion that the customer has taken when it was offered for what was in the cart. */
export interface SelectedPromo extends OfferProposal {
  /** What it took out of the cart, unit by unit. */
  taken: readonly NewLine[];
}

export interface Tax {
  description: string;
  value: number;
  charge: number;
}

/** The store, the way to the customer and the customer for whom prices count. */
export interface PricedFor {
  storeId: number;
  type: DeliveryType;
  /** Of a customer or a guest, who may have prices of their own. */
  externalId?: string;
}

/** What the backend makes of the cart. `total` is the amount to pay, without the tip. */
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
