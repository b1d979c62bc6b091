import type { Half, IngredientChange, SideProduct } from './cartLines';
import type { Picture } from './pictures';
import type { PricedCart } from './pricedCarts';
import type { Crust, OfferType, ProductCategory, SellableType, Size } from './sets';

interface Sold {
  menuable_type: SellableType;
  menuable_id: number;
}

/** A cheaper cart. If `optimized_items` is absent, none was found. */
export interface OptimizedCart extends PricedCart {
  /** The products that were moved into offers. */
  optimized_items?: (Sold & { variant_name: string })[];
}

export interface MatchingItem extends Sold {
  ingredients?: IngredientChange[];
  halves?: { left: Half; right: Half };
  side?: SideProduct;
}

/** An offer for which the cart lacks one product. */
export interface OfferCompletion {
  offer: {
    id: number;
    groups: {
      id: number;
      product_offer_groups: (Sold & {
        offer_group_id: number;
        menuable: {
          name: string;
          dropdown_text: string | null;
          variant_name: string;
          size?: Size;
          crust?: Crust;
        };
      })[];
    }[];
  };
  used_groups: { offer_group: { id: number }; matching_items: MatchingItem[] }[];
  remaining_group: { group: { id: number }; matching_items: MatchingItem[] };
  /** The price difference of the completed cart. The app shows 0 or less as "free". */
  remaining_price: number;
}

export interface RuleOffer {
  id: number;
  ruleable_id: number;
  ruleable_type: SellableType;
  ruleable: { name: string; dropdown_text: string | null };
  product: string;
  price: number;
  original_price: number;
}

export interface SuggestedPromotion {
  id: number;
  offer_type: OfferType;
  name: string;
  /** The amount that is saved; if absent, the app calculates it. */
  saving?: number;
  /** The discount in per cent, if the promotion has no price of its own. */
  discount: number;
  price?: { cents: number };
  matched_items: (Sold & { offer_group_id: number; delta: number })[];
}

export interface SuggestedProduct {
  id: number;
  menuable_id: number;
  menuable_type: 'Complement';
  price: number;
  price_currency: string;
  points: number;
  product_name: string;
  name: string;
  product_description: string;
  description: string;
  pictures?: Picture[];
  category: ProductCategory;
  side_category: 'sauce' | null;
}
