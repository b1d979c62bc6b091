/*
 * Maps payment methods to pictures of 35 by 35, plus a few wider or smaller ones for managing
 * cards and paying. Known services use brandSign in their own colour; others get a card, voucher
 * or wallet. Methods that share a picture are aliases of one entry, such as bizum for fpay, added
 * by spreading the drawing. Keys and service names can differ: discovery shows the sign that
 * brandSign knows as discover.
 */
import { icon } from '../frames';
import { brandSign } from '../motifs/brands';
import { cardTerminal, cash, voucher, wallet } from '../motifs/money';
import { largeCard, pencil } from '../motifs/shop';
import * as signs from '../motifs/signs';
import { palette } from '../palette';
import { drawing, place } from '../svg';
import { words } from '../words';

/** The payment services' own colours. */
const brands = {
  visa: '#1A1F71',
  mastercard: '#CC0000',
  amex: '#016FD0',
  discover: '#E55C20',
  paypal: '#003087',
};

/**
 * Places the sign at 17.5, 17.5, the middle of the 35 by 35 picture. The service type is read from
 * brandSign's first parameter, so a name it does not accept fails to compile, and a service added
 * there can be used here at once.
 */
const sign = (service: Parameters<typeof brandSign>[0], color: string) =>
  drawing(35, 35, place(brandSign(service, color, 33, 30), 17.5, 17.5));

/**
 * Hands its colours on unchanged and takes its parameter types from largeCard. Called without
 * arguments it leaves the colours to largeCard, as for payment_card; webpay passes two of its own.
 */
const card = (...colors: Parameters<typeof largeCard>) =>
  drawing(35, 35, place(largeCard(...colors), 17.5, 17.5, 0.42));

/**
 * The payment methods, by their keys, and the pictures around them. The app shows each method's name below its picture,
 * so a service without a well-known logo has a picture of what it offers.
 */
export const payment = {
  cash: drawing(35, 35, cash),
  payment_card: { ...card(), aliases: ['ingenico', 'card', 'ic_payment_method'] },
  visa: sign('visa', brands.visa),
  mastercard: sign('mastercard', brands.mastercard),
  amex: sign('amex', brands.amex),
  discovery: sign('discover', brands.discover),
  webpay: { ...card(palette.dough500, palette.dough700), aliases: ['redcompra'] },
  sodexo: drawing(35, 35, voucher(palette.warning500)),
  edenred: drawing(35, 35, voucher(palette.crimson)),
  fpay: { ...drawing(35, 35, wallet), aliases: ['bizum'] },
  paypal: sign('paypal', brands.paypal),
  apple_pay: sign('apple', palette.grey500),
  addCard: drawing(
    35,
    16,
    `${signs.lines('<rect x="1.5" y="2" width="18" height="12" rx="2"/><path d="M1.5 6h18M28 4v8M24 8h8"/>', palette.oceanGreen, 1.8)}`,
  ),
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
