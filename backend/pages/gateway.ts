/*
 * Builds the trial payment page, on which the customer decides how a payment ends. Each button
 * posts a value named `end` to the same address, and whatever receives it has to act on it;
 * nothing is changed here. The payment determines the gateway's look, the card field and the extra
 * outcomes, while the order supplies the amount, the store and the status. The style and the card
 * field are also exported, for other pages in the same look.
 */
import { raw } from 'hono/html';
import { externalErrors } from '../../wire/orders';
import type { Country } from '../../wire/sets';
import { type GatewayKey, gateways } from '../data/gateways';
import { moneyText } from '../rules/moneyText';
import type { Order, Payment } from '../state/orders';
import { html, layout } from './layout';

/**
 * The keys under `errors` are looked up with the values of `externalErrors`, so both languages
 * need each of those values, spelled exactly the same.
 */
const texts = {
  es: {
    total: 'Total a pagar',
    order: 'Pedido n.º',
    shop: 'Comercio',
    store: 'Tienda',
    card: 'Número de tarjeta',
    check: 'Tu banco quiere comprobar que eres tú quien paga.',
    wallet: 'Confirma el pago con tu saldo.',
    refuse: 'Rechazar',
    trial: 'Para probar otros finales',
    broken: 'Error de la pasarela',
    note: 'Pasarela de prueba: no se cobra nada.',
    errors: {
      authorization_declined: 'El banco no autoriza el pago',
      card_expired: 'Tarjeta vencida',
      insufficient_funds: 'Fondos insuficientes',
      retain_card: 'Tarjeta retenida',
      invalid_card_number: 'Número de tarjeta inválido',
      retricted_card: 'Tarjeta restringida',
      authentication_failed: 'Autenticación fallida',
      generic_error: 'Error general',
    },
  },
  pt: {
    total: 'Total a pagar',
    order: 'Pedido n.º',
    shop: 'Comerciante',
    store: 'Loja',
    card: 'Número do cartão',
    check: 'O teu banco quer confirmar que és tu quem paga.',
    wallet: 'Confirma o pagamento com o teu saldo.',
    refuse: 'Recusar',
    trial: 'Para experimentar outros finais',
    broken: 'Erro do serviço',
    note: 'Página de teste: nada é cobrado.',
    errors: {
      authorization_declined: 'O banco não autoriza o pagamento',
      card_expired: 'Cartão expirado',
      insufficient_funds: 'Saldo insuficiente',
      retain_card: 'Cartão retido',
      invalid_card_number: 'Número de cartão inválido',
      retricted_card: 'Cartão restrito',
      authentication_failed: 'Autenticação falhada',
      generic_error: 'Erro geral',
    },
  },
};

/**
 * This is inserted without escaping, so it should hold fixed text only.
 */
const style = `
  dl { display: grid; grid-template-columns: auto 1fr; gap: 4px 16px; margin: 12px 0 0; padding-top: 12px;
    border-top: 1px solid #e5e8e2; font-size: 14px; }
  dt { color: var(--soft); } dd { margin: 0; text-align: right; font-weight: 600; }
  details { margin-bottom: 16px; } summary { cursor: pointer; padding: 8px 0; color: var(--soft); font-size: 14px; }
  details button { padding: 9px 16px; font-size: 14px; }
  .note { text-align: center; }
`;

/** The page's bar and buttons in a gateway's own colour. */
export const dressAs = (gateway: GatewayKey) =>
  html`<style>:root { --green: ${raw(gateways[gateway].colour)}; } ${raw(style)}</style>`;

/**
 * Its 16 digits fit the field's pattern of 12 to 19, so the form can be sent unchanged.
 */
const SAMPLE_CARD = '4111111111111111';

/**
 * The browser alone applies `required` and the pattern here, and buttons with `formnovalidate`
 * bypass both. The receiver can't rely on a well-formed number.
 */
export const cardNumberField = (label: string) => html`
  <label>${label}<input name="card_number" inputmode="numeric" pattern="[0-9]{12,19}" required
    autocomplete="off" value="${SAMPLE_CARD}"></label>`;

interface Visit {
  country: Country;
  payment: Payment;
  order: Order;
  /** Where the buttons lead. */
  action: string;
}

/** Where a customer pays an order. */
export function gatewayPage({ country, payment, order, action }: Visit) {
  // Every country except Portugal gets the Spanish texts.
  const lang = country === 'pt' ? 'pt' : 'es';
  const text = texts[lang];
  const { name } = gateways[payment.gateway];
  // Without `formnovalidate`, an empty or malformed card number would keep the customer from
  // cancelling or refusing.
  const button = (label: string, end: string, look = '') =>
    html`<button class="${look}" name="end" value="${end}" formnovalidate>${label}</button>`;
  // The bank's check comes first: an fpay payment in secure validation shows that hint, not the
  // one about the balance. In other cases there is no hint, and its paragraph is left out.
  const hint =
    order.payment_status === 'secure_validation'
      ? text.check
      : payment.gateway === 'fpay'
        ? text.wallet
        : undefined;
  // The amount includes the tip, and a missing tip counts as 0: a total of 9000 with a tip of 500
  // shows 9500. The further outcomes are in a form of their own, so no card number is sent with
  // them. Ingenico offers a button for each external error and one for a broken gateway; sodexo
  // offers only the latter.
  return layout({
    title: name,
    brand: name,
    lang,
    content: html`
${dressAs(payment.gateway)}
<section class="card">
  <div class="soft">${text.total}</div>
  <div class="amount">${moneyText(country, order.total_price + (order.tip ?? 0))}</div>
  <dl>
    <dt>${text.shop}</dt><dd>Crustova</dd>
    <dt>${text.store}</dt><dd>${order.store_name}</dd>
    <dt>${text.order}</dt><dd>${order.id}</dd>
  </dl>
</section>
${hint && html`<p>${hint}</p>`}
<form method="post" action="${action}">
  ${payment.saves_card ? cardNumberField(text.card) : ''}
  <button name="end" value="paid">Pagar</button>
  ${button('Cancelar', 'given_up', 'second')}
  ${button(text.refuse, 'refused', 'danger')}
</form>
${
  payment.gateway === 'ingenico' || payment.gateway === 'sodexo'
    ? html`<details><summary>${text.trial}</summary><form method="post" action="${action}">
  ${payment.gateway === 'ingenico' ? externalErrors.map(error => button(text.errors[error], error, 'second')) : ''}
  ${button(text.broken, 'broken', 'second')}</form></details>`
    : ''
}
<p class="soft note">${text.note}</p>`,
  });
}
