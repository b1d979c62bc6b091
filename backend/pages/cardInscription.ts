/*
 * Builds the form with which a customer saves a card, using the gateway page's style and card
 * field. It posts the chosen outcome as `end`. Only the saving button makes the browser check the
 * number first; the other two skip that, so they work even with an empty field.
 */
import { cardNumberField, dressAs } from './gateway';
import { html, layout } from './layout';

interface Visit {
  name: string;
  /** Where the buttons lead. */
  action: string;
}

/** Where a customer in Chile leaves a card for later payments. */
export const cardInscriptionPage = ({ name, action }: Visit) =>
  layout({
    title: 'Inscribir tarjeta',
    brand: 'Webpay Oneclick',
    content: html`
${dressAs('oneclick')}
<h1>Inscribe tu tarjeta</h1>
<p class="soft">${name}, con ella pagarás en Crustova sin volver a escribir sus datos.</p>
<form method="post" action="${action}">
  <section class="card">${cardNumberField('Número de tarjeta')}</section>
  <button name="end" value="saved">Guardar tarjeta</button>
  <button class="second" name="end" value="given_up" formnovalidate>Cancelar</button>
  <button class="danger" name="end" value="invalid" formnovalidate>Tarjeta inválida</button>
</form>
<p class="soft note">Pasarela de prueba: usa cualquier número, nunca el tuyo.</p>`,
  });
