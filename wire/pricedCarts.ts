import type { GroupProduct, Half, IngredientChange, SideProduct } from './cartLines';
import type { Picture } from './pictures';
import type { Crust, OfferType, ProductCategory, SellableType, Size } from './sets';

interface Amounts {
  /** The price of one unit with its extras, after the line's discounts. */
  price: number;
  /** The price of all units, before the line's discounts. */
  subtotal: number;
  discount: number;
  total: number;
  points_spent: number;
  loyalty_multiplier: number;
}

interface AppliedRule {
  type: 'Rule';
  id: number;
}

/** A better pizza, either in a larger size or with a better crust. */
export type UpsellingVariant = { delta_price: number; menuable_id: number } & (
  | { size: Size; crust?: never }
  | { crust: Crust; size?: never }
);

export interface PricedProductLine extends Amounts {
  menuable_type: SellableType;
  menuable_id: number;
  product_menuable_id: number;
  name: string;
  description: string;
  variant_name: string;
  category: ProductCategory;
  size?: Size;
  crust?: Crust;
  quantity: number;
  applied_promos: AppliedRule[];
  rule_id?: null;
  pictures?: Picture[];
  upselling_variant?: UpsellingVariant;
}

export interface PricedGroupProduct {
  offer_group_id: number;
  menuable_type: SellableType;
  menuable_id: number;
  product_menuable_id: number;
  quantity: number;
  name: string;
  variant_name: string;
  description?: string;
  category: ProductCategory;
  size?: Size;
  crust?: Crust;
  subtotal: number;
  total: number;
  ingredients?: IngredientChange[];
  halves?: { left: Half; right: Half };
  side?: SideProduct;
}

export interface PricedOfferLine extends Amounts {
  offer_id: number;
  offer_type: OfferType;
  name: string;
  description?: string;
  variant_name?: string;
  quantity: number;
  /** The offer's price without surcharges and extras. */
  min_price: number;
  applied_promos: never[];
  pictures?: Picture[];
  group_products: PricedGroupProduct[];
  upselling_variant?: UpsellingVariant & {
    offer_group_id: number;
    group_product: Pick<GroupProduct, 'menuable_id' | 'offer_group_id'>;
  };
}

export interface PricedGiftCardLine extends Amounts {
  name: string;
  applied_promos: never[];
}

export type PricedLine = PricedProductLine | PricedOfferLine | PricedGiftCardLine;

export interface AppliedCoupon {
  type: 'Offer';
  id: number;
  applied_coupon: {
    id: number;
    code: string;
    value: number;
    payment_method?: string | null;
    override_minimum_price: boolean;
  };
}

export interface AppliedTax {
  description: string;
  value: number;
  charge: number;
}

export interface PricedCart {
  items: PricedLine[];
  applied_promos: AppliedCoupon[];
  applied_taxes: AppliedTax[];
  subtotal: number;
  discount: number;
  delivery: number;
  /** The amount to pay, without the tip. */
  total: number;
  points_spent: number;
  currency: string;
  /** The gift card. `amount` is its balance before this order. */
  gift_card?: { code: string; amount: number };
}
