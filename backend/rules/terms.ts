import type { SellableType, Size } from '../../wire/sets';
import type { Settings } from '../../wire/settings';
import type { CountryFacts } from '../data/countries';
import type { MenuTexts } from '../data/local';
import type { Coupon, GiftCard, Menu } from '../data/types';

/** A benefit of the customer's level that applies today. */
export interface Benefit {
  /** The kind of thing that is cheaper: "pizza", "extra" or "delivery". */
  category: string;
  /** The discount in per cent. */
  discount: number;
  /** The products that are cheaper, with their ids in the menu. */
  products: readonly { id: number }[];
  pizza_size?: Size;
}

export interface Shopper {
  /** The customer's level: 0 for guests and visitors, 1 for bronze, 2 for silver, 3 for gold. */
  level: number;
  points: number;
  benefits: readonly Benefit[];
}

export interface Redeemable {
  menuable_type: SellableType;
  menuable_id: number;
  /** The price of one unit in points. */
  points: number;
}

/** Everything except the cart that a price depends on. */
export interface PricingTerms {
  menu: Menu;
  facts: CountryFacts;
  settings: Settings;
  words: MenuTexts['changes'];
  redeemables: readonly Redeemable[];
  shopper: Shopper;
  coupon?: Coupon;
  giftCard?: GiftCard;
}
