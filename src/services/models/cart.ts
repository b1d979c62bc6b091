import type { Picture } from './picture';

export interface Ingredient {
  id: number;
  name: string;
  action: 'add' | 'remove';
  quantity?: number;
}

export interface PizzaHalf {
  menuableId: number;
  menuableType: string;
  name: string;
  ingredients?: Ingredient[];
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
}

/** A priced line of the cart: a product, a combo, or a gift card. */
export interface CartLine {
  id?: number;
  menuableId?: number;
  menuableType?: string;
  productMenuableId?: number;
  offerId?: number;
  offerType?: string;
  groupProducts?: CartLine[];
  name: string;
  description?: string;
  variantName?: string;
  category?: string;
  size?: string;
  crust?: string;
  ingredients?: Ingredient[];
  halves?: { left: PizzaHalf; right: PizzaHalf };
  quantity: number;
  price?: number;
  subtotal?: number;
  total: number;
  pointsSpent?: number;
  withLoyalty?: boolean;
  pictures?: Picture[];
  /** Where the line was added from; only analytics reads it. */
  typeProduct?: string;
  upsellingVariant?: UpsellingVariant;
  upsellingVariantUndo?: {
    variant: Omit<UpsellingVariant, 'deltaPrice'>;
    undo: { deltaPrice: number };
  };
  isGiftCard?: boolean;
  /** Tells gift cards of one cart apart; a counter of the app. */
  giftCardId?: number;
  amount?: number;
  buyer?: Contact;
  receiver?: Contact;
}

export interface Tax {
  description: string;
  value: number;
  charge: number;
}

export interface AppliedCoupon {
  id: number;
  code: string;
  value: number;
  paymentMethod?: string | null;
  overrideMinimumPrice?: boolean;
}

/** What the backend makes of the cart. `total` is the amount to pay, without the tip. */
export interface Prices {
  items: CartLine[];
  appliedPromos?: { type: string; id: number; appliedCoupon?: AppliedCoupon }[];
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
}
