import type { SellableType, Size } from '../../wire/sets';
import type { Settings } from '../../wire/settings';
import type { CountryFacts } from '../data/countries';
import type { MenuTexts } from '../data/local';
import type { Coupon, GiftCard, Menu } from '../data/types';

/** What a level of customers gets; only benefits that hold today count here. */
export interface Benefit {
  /** "pizza", "extra" or "delivery". */
  category: string;
  /** Per cent. */
  discount: number;
  /** By the ids of the menu. */
  products: readonly { id: number }[];
  pizza_size?: Size;
}

export interface Shopper {
  /** 0 guest or visitor, 1 bronze, 2 silver, 3 gold. */
  level: number;
  points: number;
  benefits: readonly Benefit[];
}

export interface Redeemable {
  menuable_type: SellableType;
  menuable_id: number;
  /** What one unit costs in points. */
  points: number;
}

/** All that a price depends on besides the cart. */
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
