import type { Country } from '@constants/countries';
import { inCountry } from '../../test/country';
import { loadSharedTexts } from '../../test/texts';
import type { ApiError, Failure } from './http/response';

const errorsIn = (country: Country) =>
  inCountry(country, () => {
    loadSharedTexts();
    return require('./apiErrors') as typeof import('./apiErrors');
  });

const { getErrorMessage, getPhoneTakenError, getResponseError } = errorsIn('cl');

const refused = { code: 1040, description: 'INVALID_COUPON_CODE' };

test.each<[string, Omit<Failure, 'ok'>, ApiError]>([
  ['in the body', { problem: 'CLIENT_ERROR', data: refused }, refused],
  ['under errors', { problem: 'REFUSED', data: { code: '', errors: refused } }, refused],
  ['a page in its place', { problem: 'SERVER_ERROR', data: '<html>' }, { code: 9002 }],
  ['no answer', { problem: 'NETWORK_ERROR' }, { code: 9005 }],
])('the error record of a failed answer: %s', (_, answer, error) => {
  expect(getResponseError({ ok: false, ...answer })).toEqual(error);
});

const lines = [
  { menuableId: 3, name: 'Pepperoni' },
  { menuableId: 4, name: 'Agua' },
  { offerId: 30, name: 'Combo', groupProducts: [{ menuableId: 6, name: 'Cola' }] },
  { menuableId: 5, name: 'Alitas' },
];

test.each<[ApiError, string]>([
  [{ code: 9005 }, 'Verifique su conexión a internet'],
  [{}, 'Por favor intenta más tarde'],
  [
    {
      code: 1011,
      description: 'UNPROCESSABLE_ITEMS',
      message: { items: [{ menuable_id: 5 }, { menuable_id: 3 }, { menuable_id: 6 }, {}] },
    },
    'Algunos elementos presentes en la orden no están disponibles: Pepperoni, Cola, Alitas',
  ],
  [
    {
      code: 1048,
      description: 'INVALID_CATEGORY_COUPON',
      metadata: { category: 'pizza', variant: 'extra_large' },
    },
    'Este código solo aplica para la categoría una pizza de especialidad, tamaño extra grande',
  ],
  [
    { code: 1048, description: 'INVALID_CATEGORY_COUPON', metadata: { category: 'drink' } },
    'Este código solo aplica para la categoría una bebida',
  ],
  [
    { code: 1049, description: 'COUPON_EXPIRED', metadata: { expiryDate: '2026-05-04T01:30:00Z' } },
    'Este código expiró el 04/05/2026',
  ],
  [
    { code: 1049, description: 'COUPON_EXPIRED', metadata: { expiry_date: '2026-05-04T01:30:00Z' } },
    'Este código expiró el 04/05/2026',
  ],
  [
    {
      code: 1072,
      description: 'RULE_NOT_COMPLETED',
      metadata: { name: 'Pepperoni', variantName: 'Familiar' },
    },
    'Al quitar el producto Pepperoni - Familiar perderás el beneficio de crear tu combo, aumentando tu monto total.',
  ],
  [
    {
      code: 1076,
      description: 'INVALID_MINIMUM_START_TIME',
      metadata: { startTime: '2026-05-04T18:00:00Z' },
    },
    'Este código estará disponible desde las 18:00',
  ],
  [
    { code: 1083, description: 'MINIMUM_PRICE_FOR_INVITATION_CODE' },
    'Cupón de invitado disponible para compras sobre $\u00a08.000',
  ],
  [
    {
      code: 1146,
      description: 'INVALID_COUPON_AVAILABILITY_DAYS',
      metadata: { availabilityDays: ['monday', 'sunday'] },
    },
    'Este código solo está habilitado para los días lunes, domingo',
  ],
  [
    { code: 1151, description: 'INVALID_VARIANT_ON_COUPON', metadata: { error: 'Pepperoni-thin-family' } },
    'Este código no es válido para la pizza "Pepperoni", masa delgada y tamaño familiar',
  ],
  [
    {
      code: 1155,
      description: 'INVALID_OFFER_ON_COUPON',
      metadata: { invalidOffer: { name: 'Combo Familiar' } },
    },
    'El código no es válido para Combo Familiar',
  ],
  [
    { code: 1157, description: 'INVALID_STORE_GROUP_ON_COUPON' },
    'El código no es válido para la tienda Providencia',
  ],
  [
    { code: 1058, description: 'COUPON_WITH_MINIMUM_BILL', metadata: { value: 15000 } },
    'Para utilizar este código tu pedido debe ser superior a $\u00a015.000',
  ],
  [
    { code: 1045, description: 'MIN_ALLOWED_ORDER_AMOUNT_WITH_POINTS', metadata: { value: 0 } },
    'El monto mínimo permitido para esta orden es de $\u00a00.',
  ],
])('the customer reads about %j', (error, sentence) => {
  expect(getErrorMessage(error, lines, { name: 'Providencia' })).toBe(sentence);
});

test.each<[string, Record<string, unknown>, string]>([
  ['1083', { value: 12.5 }, 'Cupón de invitado disponible para compras sobre 12,50€'],
  ['1083', {}, 'Código no válido. Verifica que esté correcto e intenta de nuevo.'],
  ['1045', { value: 12.5 }, 'El monto mínimo permitido para esta orden es de 12,50€.'],
])('in Spain, error %s with %j reads as a sentence', (code, metadata, sentence) => {
  const { getErrorMessage: inSpain } = errorsIn('es');
  const description = { 1083: 'MINIMUM_PRICE_FOR_INVITATION_CODE' }[code];
  expect(inSpain({ code: Number(code), description, metadata })).toBe(sentence);
});

test('an error without a sentence has a name, which is reported and not shown', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const error = { code: 1062, description: 'MIN_ORDER_DELAY_NOT_REACHED' };
  expect(getErrorMessage(error)).toBe('Por favor intenta más tarde');
  expect(warn.mock.calls).toEqual([[expect.stringContaining(error.description)]]);
});

test('a sign-up refused for its phone number says so in its message', () => {
  expect([getPhoneTakenError('422 PHONE_TAKEN'), getPhoneTakenError('EMAIL_TAKEN')]).toEqual([true, false]);
});
