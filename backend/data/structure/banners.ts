/*
 * Lists the carousel's banners and where each one leads: a pizza with its dough, another product
 * or an offer. The literal keys also form a type, so a misspelt banner key fails to compile.
 */
import type { ComplementKey } from './complements';
import type { Dough } from './doughs';
import type { OfferKey } from './offers';
import type { PizzaKey } from './pizzas';

interface BannerPlan<Key = string> {
  id: number;
  key: Key;
  leadsTo: { pizza: PizzaKey; dough: Dough } | { item: ComplementKey; option?: number } | { offer: OfferKey };
  inactive?: true;
}

/** The banners, in the order of the carousel. */
const plans = [
  { id: 5, key: 'banner-pepperoni', leadsTo: { pizza: 'pepperoni', dough: 3 } },
  { id: 6, key: 'banner-family-combo', leadsTo: { offer: 'family-combo' } },
  { id: 7, key: 'banner-two-pizzas', leadsTo: { offer: 'two-family' } },
  { id: 8, key: 'banner-lemonade', leadsTo: { item: 'lemonade' } },
  { id: 9, key: 'banner-last-summer', leadsTo: { item: 'cola', option: 2 }, inactive: true },
] as const satisfies readonly BannerPlan[];

export type BannerKey = (typeof plans)[number]['key'];

/**
 * The wider type lets `inactive` be read on every banner, though most entries lack it.
 */
export const banners: readonly BannerPlan<BannerKey>[] = plans;
