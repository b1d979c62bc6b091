import { z } from 'zod';
import type { Area } from '../core/area';
import { page } from '../core/page';
import { html, layout } from '../pages/layout';

const scores = Array.from({ length: 11 }, (_, score) => score);

/** The survey ends for the app at the first address without "nps". */
export const surveysArea: Area = {
  pages: [
    page({
      method: 'GET',
      path: '/nps/:order',
      answer: () =>
        layout({
          title: 'Tu opinión',
          content: html`
<h1>¿Nos recomendarías a tus amigos?</h1>
<form method="post" class="card">
  <p class="soft">0 es «nunca», 10 es «seguro que sí».</p>
  <div class="scores">${scores.map(score => html`<button name="score" value="${score}">${score}</button>`)}</div>
</form>
<style>.scores { display: grid; grid-template-columns: repeat(4, 1fr); gap: 10px; } .scores button { margin: 0; }</style>`,
        }),
    }),
    page({
      method: 'POST',
      path: '/nps/:order',
      form: z.strictObject({ score: z.coerce.number().int().min(0).max(10) }),
      answer: ({ origin }) => Response.redirect(`${origin}/survey/thanks`, 303),
    }),
    page({
      method: 'GET',
      path: '/survey/thanks',
      answer: () => layout({ title: 'Gracias', content: html`<h1>¡Gracias por tu opinión!</h1>` }),
    }),
  ],
};
