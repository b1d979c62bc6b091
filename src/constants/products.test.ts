import type { Country } from '@constants/countries';
import { inCountry } from '../../test/country';
import { loadSharedTexts } from '../../test/texts';

const productsIn = (country: Country) =>
  inCountry(country, () => {
    loadSharedTexts();
    const { replaceTranslations } = require('@translations/i18n') as typeof import('@translations/i18n');
    return { replaceTranslations, ...(require('./products') as typeof import('./products')) };
  });

test('sizes and crusts have the country’s names, and unknown ones none', () => {
  const { getCrust, getSingleCategory, getSize } = productsIn('gt');
  expect([getSize('extra_large'), getCrust('parmesan_base'), getSingleCategory('side')]).toEqual([
    'Extra Grande',
    'Base Parmesano',
    'una entrada',
  ]);
  expect([getSize('Family'), getSize(undefined), getCrust('constructor')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('a name from the server counts at once', () => {
  const { getSize, replaceTranslations } = productsIn('cl');
  replaceTranslations({ family: 'Familiar XL' }, 'app', 'cl');
  expect(getSize('family')).toBe('Familiar XL');
});

test('quick orders and rules are no offers', () => {
  const { isOffer } = productsIn('cl');
  expect(['Offer', 'Combo', 'QuickOrder', 'Rule', undefined].map(isOffer)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});
