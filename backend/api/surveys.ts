/*
 * Serves a small survey as plain web pages: a form with a button for each score, the handler it
 * posts to, and a page of thanks. The language isn't stored anywhere; it travels in the `lang`
 * query parameter from one step to the next, and `languageOf` reads it anew each time.
 */
import { z } from 'zod';
import type { Area } from '../core/area';
import { page } from '../core/page';
import { html, layout } from '../pages/layout';

/**
 * Eleven entries, 0 to 10, the same range that the POST handler accepts.
 */
const scores = Array.from({ length: 11 }, (_, score) => score);

/**
 * The keys have to match what `languageOf` returns, as its result is the index.
 */
const texts = {
  es: {
    title: 'Tu opinión',
    question: '¿Nos recomendarías a tus amigos?',
    scale: '0 es «nunca», 10 es «seguro que sí».',
    thanks: '¡Gracias por tu opinión!',
  },
  pt: {
    title: 'A tua opinião',
    question: 'Recomendavas-nos aos teus amigos?',
    scale: '0 é «nunca», 10 é «de certeza».',
    thanks: 'Obrigado pela tua opinião!',
  },
};

/**
 * Whatever isn't exactly `pt` becomes Spanish, a missing parameter included.
 */
const languageOf = ({ lang }: Record<string, string>) => (lang === 'pt' ? 'pt' : 'es');

/** The survey's pages, in Portuguese with `?lang=pt`. The app closes the survey at the first address without "nps". */
export const surveysArea: Area = {
  pages: [
    page({
      method: 'GET',
      path: '/nps/:order',
      answer({ query }) {
        const lang = languageOf(query);
        const { title, question, scale } = texts[lang];
        // The form has no action, so the browser posts to the current address with its query, and
        // `?lang=pt` reaches the POST handler. The pressed button supplies the score.
        return layout({
          title,
          lang,
          content: html`
<h1>${question}</h1>
<form method="post" class="card">
  <p class="soft">${scale}</p>
  <div class="scores">${scores.map(score => html`<button name="score" value="${score}">${score}</button>`)}</div>
</form>
<style>.scores { display: grid; grid-template-columns: repeat(4, 1fr); gap: 10px; } .scores button { margin: 0; }</style>`,
        });
      },
    }),
    page({
      method: 'POST',
      path: '/nps/:order',
      form: z.strictObject({ score: z.coerce.number().int().min(0).max(10) }),
      // The 303 makes the browser fetch the next page with GET, so reloading the thanks doesn't
      // send the score again.
      answer: ({ origin, query }) =>
        Response.redirect(`${origin}/survey/thanks?lang=${languageOf(query)}`, 303),
    }),
    page({
      method: 'GET',
      path: '/survey/thanks',
      answer({ query }) {
        const lang = languageOf(query);
        const { title, thanks } = texts[lang];
        return layout({ title, lang, content: html`<h1>${thanks}</h1>` });
      },
    }),
  ],
};
