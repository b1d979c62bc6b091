import { Hono } from 'hono';
import { html, layout } from './layout';

const texts = { es: 'Vuelve a la app para seguir.', pt: 'Volta à app para continuar.' };

/**
 * Where gateways send the customer when a payment has ended, with the page's language as `lang`. It has a port of
 * its own, since the app takes the first address of this origin as the end.
 */
export const returnPages = () =>
  new Hono().all('*', c => {
    const lang = c.req.query('lang') === 'pt' ? 'pt' : 'es';
    return c.html(layout({ title: 'Crustova', lang, content: html`<p>${texts[lang]}</p>` }));
  });
