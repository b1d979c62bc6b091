import { Hono } from 'hono';
import { html, layout } from './layout';

/**
 * Where gateways send the customer when a payment has ended. It has a port of its own, since the app takes
 * the first address of this origin as the end.
 */
export const returnPages = () =>
  new Hono().all('*', c =>
    c.html(layout({ title: 'Crustova', content: html`<p>Vuelve a la app para seguir.</p>` })),
  );
