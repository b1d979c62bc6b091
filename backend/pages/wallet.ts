import { raw } from 'hono/html';
import { dressAs } from './gateway';
import { html, layout } from './layout';

/** An open browser build gets the link from the backend; on a phone the system opens the app with it. */
const handOver = `
const link = document.getElementById('back').href;
fetch('/control/link', {
  method: 'POST',
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify({ url: link }),
}).then(({ ok }) => (ok ? window.close() : location.assign(link)));`;

/** The end of a visit to the wallet, which lives outside the app. */
export const walletReturnPage = (link: string) =>
  layout({
    title: 'FPay',
    brand: 'FPay',
    content: html`
${dressAs('fpay')}
<h1>Listo</h1>
<p>Vuelve a Crustova para terminar tu pedido.</p>
<a class="button" id="back" href="${link}">Volver a Crustova</a>
<script>${raw(handOver)}</script>`,
  });
