import { icon } from '../frames';
import { brandSign } from '../motifs/brands';
import { cardTerminal, cash } from '../motifs/money';
import { largeCard, pencil } from '../motifs/shop';
import * as signs from '../motifs/signs';
import { palette } from '../palette';
import { drawing, place } from '../svg';
import { widthOf, words } from '../words';

/** The services' own colours. */
const brands = {
  visa: '#1A1F71',
  mastercard: '#CC0000',
  amex: '#016FD0',
  discover: '#E55C20',
  paypal: '#003087',
};

/** Where nothing but the name tells a service, it is as large as the names of the other ways to pay. */
const name = (text: string, width = 70) => {
  const size = Math.min(16, ((width - 2) / widthOf(text, 10)) * 10);
  return drawing(
    width,
    35,
    words(text, { x: width / 2, y: 17.5 + size * 0.34, size, color: palette.grey500, anchor: 'middle' }),
  );
};

const sign = (service: Parameters<typeof brandSign>[0], color: string, width = 35) =>
  drawing(width, 35, place(brandSign(service, color, width - 2, 30), width / 2, 17.5));

const card = drawing(35, 35, place(largeCard(), 17.5, 17.5, 0.42));

/** What one can pay with, by the keys of the payment methods, and what stands around it. */
export const payment = {
  cash: drawing(35, 35, cash),
  payment_card: { ...card, aliases: ['ingenico', 'card', 'ic_payment_method'] },
  visa: sign('visa', brands.visa),
  mastercard: sign('mastercard', brands.mastercard),
  amex: sign('amex', brands.amex, 70),
  discovery: sign('discover', brands.discover, 70),
  webpay: name('Webpay'),
  edenred: name('Edenred'),
  sodexo: name('Sodexo'),
  fpay: name('Fpay', 45),
  paypal: drawing(
    70,
    35,
    place(brandSign('paypal', brands.paypal, 20), 10, 17.5) +
      words('PayPal', { x: 23, y: 22.5, size: 14.5, color: brands.paypal }),
  ),
  bizum: name('Bizum'),
  apple_pay: sign('applePay', palette.grey500, 70),
  addCard: drawing(
    35,
    16,
    `${signs.lines('<rect x="1.5" y="2" width="18" height="12" rx="2"/><path d="M1.5 6h18M28 4v8M24 8h8"/>', palette.oceanGreen, 1.8)}`,
  ),
  redcompra: name('RedCompra'),
  datafono: drawing(35, 35, cardTerminal),

  cards_visa_master: drawing(
    80,
    30,
    place(brandSign('visa', brands.visa, 36, 28), 19, 15) +
      place(brandSign('mastercard', brands.mastercard, 36, 28), 61, 15),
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
