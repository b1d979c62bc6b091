/*
 * Builds the card that lists failures a tester can cause from within the app, without adding a
 * fault. The list is fixed text, except for the card row, which depends on the country's online
 * payment method.
 */
import { html } from 'hono/html';
import type { Country } from '../../wire/sets';
import { countryFacts } from '../data/countries';

/**
 * The keys are the values of `onlineMethod` in `countryFacts`; a new method needs an entry here,
 * or its country has no row to show.
 */
const cards = {
  webpay: ['Saved card 4444', 'is refused'],
  powertranz: ['Card 4000000000000002', 'is refused'],
  ingenico: ['Saved card 4444', 'lets the bank check who pays'],
} as const;

/** Lists what a customer can do in the app to cause a failure. */
export function hintsSection(country: Country) {
  const hints: readonly (readonly [done: string, effect: string])[] = [
    ['Coupon ERR1049, GFERR1140', 'is refused for the reason with that number'],
    ['Address Camino Lejano 999', 'is out of reach'],
    cards[countryFacts[country].onlineMethod],
    ['Sign-up as “Error”', 'is refused, as is a sample customer’s e-mail or phone'],
    ['Any code but 123456', 'is wrong; the sixth in a row locks'],
    ['Guest with ana@mail.com', 'has to sign in'],
    ['Contact form with “Error de prueba 422”', 'isn’t sent'],
  ];
  return html`
<section class="card">
  <h2>Failures without a switch</h2>
  <ul>${hints.map(([done, effect]) => html`<li><b>${done}</b> ${effect}</li>`)}</ul>
</section>`;
}
