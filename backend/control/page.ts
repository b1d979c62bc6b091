/*
 * Puts the control page together: the styles, a link for each country, the cards in columns, the
 * request log and the script that makes it work. The page is rendered anew for each request from
 * the current state. The script fetches it again every two seconds and copies over the parts
 * marked `data-live`, so the sections need no update code of their own, but each live part needs
 * an id that stays the same.
 */
import { html, raw } from 'hono/html';
import { type Country, countries } from '../../wire/sets';
import type { Backend } from '../core/backend';
import { locals } from '../data/locals';
import { layout } from '../pages/layout';
import { codesSection } from './codes';
import { hintsSection } from './hints';
import { ordersSection } from './orders';
import { script } from './script';
import {
  clockSection,
  customersSection,
  dataSection,
  faultsSection,
  mailSection,
  messagesSection,
  requestsSection,
} from './sections';

/**
 * Added to what `layout` supplies: the colours `--green`, `--leaf` and `--red` are used here but
 * not set.
 */
const style = `
  nav { display: flex; flex-wrap: wrap; gap: 8px; margin-bottom: 16px; }
  nav a { padding: 6px 14px; border-radius: 999px; background: #fff; color: var(--green); text-decoration: none; }
  nav a[aria-current] { background: var(--green); color: #fff; }
  .columns { columns: 340px; column-gap: 16px; margin-bottom: 16px; }
  .columns .card { break-inside: avoid; }
  .line { display: flex; flex-wrap: wrap; gap: 0 12px; align-items: flex-end; }
  .line label { flex: 1 1 110px; }
  .line label.long { flex-basis: 100%; }
  table { width: 100%; border-collapse: collapse; font-size: 14px; }
  td { padding: 6px 8px 6px 0; vertical-align: top; border-top: 1px solid #e5e8e2; overflow-wrap: anywhere; }
  td:first-child { white-space: nowrap; }
  ul { padding-left: 18px; font-size: 14px; }
  code { background: var(--leaf); border-radius: 4px; padding: 1px 5px; overflow-wrap: anywhere; }
  .codes { display: grid; grid-template-columns: repeat(auto-fill, minmax(90px, 1fr)); gap: 12px; }
  figure { margin: 0; text-align: center; font-size: 13px; }
  details { border-top: 1px solid #e5e8e2; padding: 6px 0; font-size: 14px; }
  summary { cursor: pointer; overflow-wrap: anywhere; }
  .marked b { color: var(--red); }
  mark { background: #fdecea; color: var(--red); }
  pre { overflow: auto; font-size: 12px; background: #f6f5f0; padding: 10px; border-radius: 8px; }
`;

/** The page with all switches. */
export function controlPage(backend: Backend, country: Country, origin: string) {
  // Sections that show one country's data get this world; those about shared parts, such as the
  // clock or the areas, get the backend.
  const { world } = backend.scene(country);
  // The script reads the country from `data-country` on `#sections` as soon as it runs, so it has
  // to come after that element. It goes through `raw` because `html` would escape its quotes and
  // arrows and break it.
  return layout({
    title: `Local backend · ${country}`,
    brand: 'Crustova · local backend',
    lang: 'en',
    wide: true,
    content: html`
<style>${raw(style)}</style>
<nav aria-label="Country">
  ${countries.map(
    one => html`<a href="?country=${one}" ${one === country ? raw('aria-current="page"') : ''}>
      ${locals[one].places.country}</a>`,
  )}
</nav>
<div class="columns" id="sections" data-country="${country}">
  ${clockSection(backend)}
  ${ordersSection(world)}
  ${faultsSection(backend, country)}
  ${customersSection(world)}
  ${hintsSection(country)}
  ${mailSection(world)}
  ${codesSection(world)}
  ${messagesSection(world, origin)}
  ${dataSection(backend)}
  <section class="card">
    <h2>Start again</h2>
    <p class="soft">Sample data, real time, no failures, in all countries.</p>
    <form data-call="POST /control/reset"><button class="danger">Reset everything</button></form>
  </section>
</div>
${requestsSection(backend, country)}
<script>${raw(script)}</script>`,
  });
}
