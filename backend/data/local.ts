/** Each country's words and prices for everything in ./structure. */
import type { Crust, PizzaCategory, Size } from '../../wire/sets';
import type { BannerKey } from './structure/banners';
import type { ComplementKey } from './structure/complements';
import type { IngredientKey } from './structure/ingredients';
import type { OfferKey, StepName, Surcharge } from './structure/offers';
import type { PizzaKey } from './structure/pizzas';
import type { AddressKey, PublicSpaceKey, StoreKey } from './structure/places';

export interface MenuTexts {
  /** The names of sizes as they follow a pizza's name. */
  sizes: Record<Size, string>;
  pizzas: Record<PizzaKey, { name: string; description: string | null }>;
  complements: Record<
    ComplementKey,
    { name: string; description: string | null; dropdown?: string; options?: readonly string[] }
  >;
  ingredients: Record<IngredientKey, string>;
  steps: Record<StepName, string>;
  /** The offers' texts. `variant` distinguishes an offer from others in its group. */
  offers: Record<OfferKey, { name: string; description: string; variant?: string }>;
  twoPizzas: string;
  /** The words before the ingredients that were added to a pizza or removed from it. */
  changes: { added: string; removed: string };
  /** The names of the customers' levels, starting with level 0. */
  levels: readonly [string, string, string, string];
  banners: Record<BannerKey, string>;
}

export interface Prices {
  pizzas: Record<PizzaCategory, Record<Size, number>>;
  /** The amounts by which other crusts cost more than the plain one. */
  crusts: Record<Exclude<Crust, 'traditional' | 'original'>, number>;
  /** The price of each product, or one price for each of its options. */
  complements: Record<ComplementKey, number | readonly number[]>;
  /** The current discounts, as amounts. */
  reductions: Partial<Record<PizzaKey | ComplementKey, number>>;
  offers: Record<OfferKey, number>;
  surcharges: Record<Surcharge, number>;
  /** The price of a large cola together with a pizza without meat. */
  colaBesideGarden: number;
  codes: { amountOff: number; amountOffFrom: number; smallGiftCard: number; hugeGiftCard: number };
}

export interface Places {
  city: string;
  country: string;
  /** Whether addresses have a comma between the street and the number. */
  commaBeforeNumber: boolean;
  /** The stores' phone numbers without the last two digits. */
  phones: string;
  /** The stores' names and addresses. */
  stores: Record<StoreKey, { name: string; address: readonly [street: string, number: string] }>;
  publicSpaces: Record<PublicSpaceKey, { name: string; address: string; instructions: string }>;
  /** The streets and numbers of known addresses. The example address comes from the app's own texts. */
  addresses: Record<Exclude<AddressKey, 'example'>, readonly [street: string, number?: string]>;
}
