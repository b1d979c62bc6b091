import type { Half, IngredientChange, SideProduct } from './cartLines';
import type { Picture } from './pictures';
import type { PricedCart } from './pricedCarts';
import type { Crust, OfferType, ProductCategory, SellableType, Size } from './sets';

interface Sold {
  menuable_type: SellableType;
  menuable_id: number;
}

/** A better cart. Without `optimized_items` none was found. */
export interface OptimizedCart extends PricedCart {
  /** The lines that went into offers. */
  optimized_items?: (Sold & { variant_name: string })[];
}

export interface MatchingItem extends Sold {
  ingredients?: IngredientChange[];
  halves?: { left: Half; right: Half };
  side?: SideProduct;
}

/** An offer that lacks one product. */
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
  /** What the completed cart costs more; 0 or less reads "free". */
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
  /** The app works it out where it is missing. */
  saving?: number;
  /** Per cent, where the promotion has no price of its own. */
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
