/*
 * Checks that `errorText` finds a code's own sentence, for a number as for a text, and otherwise
 * returns the general one.
 */
import { i18n } from '../i18n';
import home from '.';
import { errorText } from './errorText';

// `errorText` looks into the registry, which is empty until texts are loaded.
beforeAll(() => i18n.load(home));

test.each([
  ['a sentence of its own', 1026, 'El monto mínimo permitido para este método de despacho es de $8.000.'],
  ['a code that came as text', '1024', 'La tienda está cerrada.'],
  ['none', 1001, 'Por favor intenta más tarde'],
  ['no code', undefined, 'Por favor intenta más tarde'],
])('an error with %s', (_, code, text) => {
  expect(errorText(code, '$8.000')).toBe(text);
});
