import type { ComplementKey } from './complements';
import type { Dough } from './doughs';
import type { OfferKey } from './offers';
import type { PizzaKey } from './pizzas';

interface BannerPlan {
  id: number;
  key: string;
  leadsTo: { pizza: PizzaKey; dough: Dough } | { item: ComplementKey; option?: number } | { offer: OfferKey };
  inactive?: true;
}

/** In the order of the carousel. */
export const banners = [
  { id: 5, key: 'banner-pepperoni', leadsTo: { pizza: 'pepperoni', dough: 3 } },
  { id: 6, key: 'banner-family-combo', leadsTo: { offer: 'family-combo' } },
  { id: 7, key: 'banner-two-pizzas', leadsTo: { offer: 'two-family' } },
  { id: 8, key: 'banner-lemonade', leadsTo: { item: 'lemonade' } },
  { id: 9, key: 'banner-last-summer', leadsTo: { item: 'cola', option: 2 }, inactive: true },
] as const satisfies readonly BannerPlan[];

export type BannerKey = (typeof banners)[number]['key'];
