/*
 * Follows a text from its key to the finished sentence: the name of its lookup, the choice of the
 * country's table, the registry with the server's replacements, and the filling of placeholders.
 * Tests that depend on the country get fresh functions from `translations`.
 */
import { COUNTRIES, type Country } from '@constants/countries';
import { inCountry } from '../../test/country';
import { constantCase } from './constantCase';

const translations = (country: Country) =>
  inCountry(country, () => {
    // Both modules are required in one callback, so that the lookups of `tables` read the registry
    // that the test fills.
    const { i18n, replaceTranslations } = require('./i18n') as typeof import('./i18n');
    const tables = require('./tables') as typeof import('./tables');
    return { i18n, replaceTranslations, ...tables };
  });

// 'ScannerQRCode' needs both rules: the first gives 'Scanner_QRCode', the second separates the
// last capital, 'Scanner_QR_Code'. A digit after a letter begins no word, hence 'E1083'.
test.each([
  ['pizzaByHalves', 'PIZZA_BY_HALVES'],
  ['MyAddresses', 'MY_ADDRESSES'],
  ['digitalInstructionsV2', 'DIGITAL_INSTRUCTIONS_V2'],
  ['ScannerQRCode', 'SCANNER_QR_CODE'],
  ['e1083', 'E1083'],
])('the lookup of %s is called %s', (key, name) => {
  expect(constantCase(key)).toBe(name);
});

test('a table speaks the language of the build, with the country’s own words', () => {
  const greet = (country: Country) =>
    translations(country)
      .ownTexts({ hello: 'Hola, {{0}}' }, { hello: 'Olá, {{0}}' }, { cl: { hello: 'Buena, {{0}}' } })
      .HELLO('Ana');
  // The results follow the order of `COUNTRIES`, with Chile first and Portugal last.
  expect(COUNTRIES.map(greet)).toEqual([
    'Buena, Ana',
    'Hola, Ana',
    'Hola, Ana',
    'Hola, Ana',
    'Hola, Ana',
    'Olá, Ana',
  ]);
});

test('a text from the server counts from the next lookup on', () => {
  const { i18n, replaceTranslations, buildConstants } = translations('cl');
  // Loading clears the registry, so it has to come before the replacement.
  i18n.load({ 'app:family': 'Familiar' });
  // Only the key matters here, since `buildConstants` takes the text from the registry.
  const strings = buildConstants({ family: '' }, 'app');
  replaceTranslations({ family: 'Familiar XL', giant: 'Gigante' }, 'app', 'cl');
  expect([strings.FAMILY(), i18n.t('app:giant')]).toEqual(['Familiar XL', 'Gigante']);
});

test('words agree with the number beside them', () => {
  const { i18n } = translations('cl');
  i18n.load({ 'app:points': '{{0}} {{0|punto|puntos}} de {{1}}' });
  // The singular depends on the value as text, so 1 and '1' both get it, but 21 doesn't. Only
  // numbers are formatted as counts: 1200 becomes '1.200'.
  const told = [0, 1, '1', 21, 1200].map(points => i18n.t('app:points', { 0: points, 1: 1 }));
  expect(told).toEqual([
    '0 puntos de 1',
    '1 punto de 1',
    '1 punto de 1',
    '21 puntos de 1',
    '1.200 puntos de 1',
  ]);
});

test('a missing text or value leaves a mark, never an error', () => {
  const { i18n } = translations('cl');
  i18n.load({ 'app:both': '{{0}} y {{1}}, {{0}}' });
  expect(i18n.t('app:nothing')).toMatch(/missing/);
  // A missing value marks only its own place; the others are still filled.
  expect(i18n.t('app:both', { 0: 'uno' })).toMatch(/^uno y \[missing .*\], uno$/);
});
