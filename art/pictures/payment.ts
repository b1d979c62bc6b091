import { icon } from '../frames';
import { cardTerminal, cash } from '../motifs/money';
import { largeCard, pencil } from '../motifs/shop';
import * as signs from '../motifs/signs';
import { palette } from '../palette';
import { drawing, place } from '../svg';
import { widthOf, words } from '../words';

/** A service's name in our own letters on a white card: no logo of anybody's. */
const plate = (name: string, width: number, height: number) => {
  const size = Math.min(height * 0.42, ((width - 9) / widthOf(name, 10)) * 10);
  return (
    `<rect x=".75" y=".75" width="${width - 1.5}" height="${height - 1.5}" rx="4" fill="${palette.white}" stroke="${palette.doveGray}" stroke-width="1.5"/>` +
    words(name, { x: width / 2, y: height / 2 + size * 0.34, size, color: palette.grey500, anchor: 'middle' })
  );
};

const wide = (name: string) => drawing(70, 35, plate(name, 70, 35));

/** In a square of which the app shows only the middle half. */
const square = (name: string) =>
  drawing(70, 70, `<g transform="translate(0 17.5)">${plate(name, 70, 35)}</g>`);

/** Long names stand on two lines. */
const twoLines = (first: string, second: string) => {
  const size = 8.8;
  const line = (text: string, y: number) =>
    words(text, { x: 17.5, y, size, color: palette.grey500, anchor: 'middle' });
  return drawing(
    35,
    35,
    `<rect x=".75" y="4.75" width="33.5" height="25.5" rx="4" fill="${palette.white}" stroke="${palette.doveGray}" stroke-width="1.5"/>${line(first, 16.2)}${line(second, 25)}`,
  );
};

const small = (name: string) => drawing(35, 35, `<g transform="translate(0 5)">${plate(name, 35, 25)}</g>`);

const card = drawing(35, 35, place(largeCard(), 17.5, 17.5, 0.42));

/** What one can pay with, by the keys of the payment methods, and what stands around it. */
export const payment = {
  cash: drawing(35, 35, cash),
  payment_card: { ...card, aliases: ['ingenico', 'card', 'ic_payment_method'] },
  visa: small('Visa'),
  mastercard: twoLines('Master', 'card'),
  amex: wide('Amex'),
  discovery: wide('Discovery'),
  webpay: square('Webpay'),
  edenred: wide('Edenred'),
  sodexo: square('Sodexo'),
  fpay: drawing(45, 35, plate('Fpay', 45, 35)),
  paypal: wide('PayPal'),
  bizum: wide('Bizum'),
  apple_pay: wide('Apple Pay'),
  addCard: drawing(
    35,
    16,
    `${signs.lines('<rect x="1.5" y="2" width="18" height="12" rx="2"/><path d="M1.5 6h18M28 4v8M24 8h8"/>', palette.oceanGreen, 1.8)}`,
  ),
  redcompra: wide('RedCompra'),
  datafono: drawing(35, 35, cardTerminal),

  cards_visa_master: drawing(
    80,
    30,
    `<g transform="translate(0 3)">${plate('Visa', 33, 24)}</g><g transform="translate(36 3)">${plate('Mastercard', 44, 24)}</g>`,
  ),
  secure_purchase: drawing(
    80,
    30,
    `<path d="M12 2.5 22 6v8.5c0 6-4 10-10 12.5C6 24.5 2 20.5 2 14.5V6z" fill="${palette.success500}"/><path d="M9 14v-2.5a3 3 0 0 1 6 0V14" stroke="${palette.white}" stroke-width="1.8"/><rect x="7.5" y="13" width="9" height="7.5" rx="1.5" fill="${palette.white}"/>` +
      words('Compra', { x: 27, y: 13.5, size: 11.5, color: palette.grey500 }) +
      words('segura', { x: 27, y: 24.5, size: 11.5, color: palette.grey500 }),
  ),
  cards_edit: icon(pencil, 20),
  cards_delete: icon(signs.bin, 20),
  cards_empty: drawing(
    60,
    60,
    `<rect x="4" y="13" width="52" height="35" rx="5" stroke="${palette.dustyGray}" stroke-width="2.5" stroke-linecap="round" stroke-dasharray="5 5"/><path d="M5 23h50v7H5z" fill="${palette.alto}"/><path d="M12 39h12" stroke="${palette.alto}" stroke-width="4" stroke-linecap="round"/>`,
  ),
};
