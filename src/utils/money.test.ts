import type { Country } from '@constants/countries';
import { inCountry } from '../../test/country';

const money = (country: Country) => inCountry(country, () => require('./money') as typeof import('./money'));

test.each<[Country, string, string, string, string]>([
  ['cl', '$ 1.235', '$1.235', '- $ 1.235', '+ $ 1.235'],
  ['cr', '₡ 1.235', '₡1.235', '- ₡ 1.235', '+ ₡ 1.235'],
  ['pa', '$ 1.234,50', '$1.234,50', '- $ 1.234,50', '+ $ 1.234,50'],
  ['gt', 'Q 1.234,50', 'Q1.234,50', '- Q 1.234,50', '+ Q 1.234,50'],
  ['es', ' 1.234,50€', '1.234,50€', '-  1.234,50€', '+  1.234,50€'],
  ['pt', ' 1 234,50€', '1 234,50€', '-  1 234,50€', '+  1 234,50€'],
])('%s writes amounts its own way', (country, plain, noSpace, discount, delta) => {
  const { formatMoney, formatMoneyNoSpace, formatDiscount, formatDelta } = money(country);
  expect([formatMoney(1234.5), formatMoney('1234.5')]).toEqual([plain, plain]);
  expect(formatMoneyNoSpace(1234.5)).toBe(noSpace);
  expect(formatDiscount(1234.5)).toBe(discount);
  expect(formatDelta(1234.5)).toBe(delta);
});

test.each<[Country, number | string | undefined, string]>([
  ['cl', 999, '$ 999'],
  ['cl', 1234.49, '$ 1.234'],
  ['cl', 1234567, '$ 1.234.567'],
  ['cl', undefined, '$ 0'],
  ['cl', 'gratis', '$ 0'],
  ['cl', '1500 pesos', '$ 1.500'],
  ['pa', 1.005, '$ 1,01'],
  ['pa', 8.345, '$ 8,35'],
  ['pa', 0.1 + 0.2 - 0.3, '$ 0,00'],
  ['pa', -0.004, '$ 0,00'],
  ['pa', -1234.5, '$ -1.234,50'],
  ['pt', 0.05, ' 0,05€'],
])('in %s %p is written "%s"', (country, value, text) => {
  expect(money(country).formatMoney(value)).toBe(text);
});

test('a percentage is cut to whole points', () => {
  const { formatPercentage } = money('cl');
  expect([12.9, '12.9', '-5', undefined, 'x'].map(formatPercentage)).toEqual([
    '12%',
    '12%',
    '-5%',
    '0%',
    '0%',
  ]);
});
