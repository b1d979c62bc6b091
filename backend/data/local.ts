/** What each country writes for itself: the words and the prices of everything in ./structure. */
import type { Crust, PizzaCategory, Size } from '../../wire/sets';
import type { BannerKey } from './structure/banners';
import type { ComplementKey } from './structure/complements';
import type { IngredientKey } from './structure/ingredients';
import type { OfferKey, StepName, Surcharge } from './structure/offers';
import type { PizzaKey } from './structure/pizzas';
import type { AddressKey, PublicSpaceKey, StoreKey } from './structure/places';

export interface MenuTexts {
  /** As they follow a pizza's name. */
  sizes: Record<Size, string>;
  pizzas: Record<PizzaKey, { name: string; description: string | null }>;
  complements: Record<
    ComplementKey,
    { name: string; description: string | null; dropdown?: string; options?: readonly string[] }
  >;
  ingredients: Record<IngredientKey, string>;
  steps: Record<StepName, string>;
  /** `variant` tells an offer from the others of its group. */
  offers: Record<OfferKey, { name: string; description: string; variant?: string }>;
  twoPizzas: string;
  /** Before the ingredients that were put on a pizza, and those that were taken off. */
  changes: { added: string; removed: string };
  /** Names of the customers' levels, from 0 on. */
  levels: readonly [string, string, string, string];
  banners: Record<BannerKey, string>;
}

export interface Prices {
  pizzas: Record<PizzaCategory, Record<Size, number>>;
  /** Added to the price of a plain crust. */
  crusts: Record<Exclude<Crust, 'traditional' | 'original'>, number>;
  /** One price, or one for each option. */
  complements: Record<ComplementKey, number | readonly number[]>;
  /** Money off at the moment. */
  reductions: Partial<Record<PizzaKey | ComplementKey, number>>;
  offers: Record<OfferKey, number>;
  surcharges: Record<Surcharge, number>;
  /** The large cola beside a pizza without meat. */
  colaBesideGarden: number;
  codes: { amountOff: number; amountOffFrom: number; smallGiftCard: number; hugeGiftCard: number };
}

export interface Places {
  city: string;
  country: string;
  /** "street, number" where people write a comma between them. */
  commaBeforeNumber: boolean;
  /** Up to the last two digits. */
  phones: string;
  /** `address` is street and number. */
  stores: Record<StoreKey, { name: string; address: readonly [street: string, number: string] }>;
  publicSpaces: Record<PublicSpaceKey, { name: string; address: string; instructions: string }>;
  /** The example is the app's own. */
  addresses: Record<Exclude<AddressKey, 'example'>, readonly [street: string, number?: string]>;
}
