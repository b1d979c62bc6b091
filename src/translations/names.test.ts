/*
 * Checks the lookups that turn the backend's values into names, including unknown values and names
 * replaced by the server. The tests get the modules through `namesIn`, which requires them for one
 * country at a time.
 */
import type { Country } from '@constants/countries';
import { inCountry } from '../../test/country';
import { loadSharedTexts } from '../../test/texts';

const namesIn = (country: Country) =>
  inCountry(country, () => {
    // The lookups read the registry, so it must be filled before a test calls them.
    loadSharedTexts();
    // A static import would run before the country is chosen.
    const { replaceTranslations } = require('./i18n') as typeof import('./i18n');
    return { replaceTranslations, ...(require('./names') as typeof import('./names')) };
  });

test('sizes and crusts have the country’s names, and unknown ones none', () => {
  const { getCrust, getSingleCategory, getSize } = namesIn('gt');
  expect([getSize('extra_large'), getCrust('parmesan_base'), getSingleCategory('side')]).toEqual([
    'Extra Grande',
    'Base Parmesano',
    'una entrada',
  ]);
  // Capitals count, so 'Family' is unknown. 'constructor' would find an inherited member in a
  // plain object, but the lookup searches a `Map`.
  expect([getSize('Family'), getSize(undefined), getCrust('constructor')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('a name from the server counts at once', () => {
  const { getSize, replaceTranslations } = namesIn('cl');
  // `getSize` exists before the replacement and still returns the new name, because it reads the
  // text at each call.
  replaceTranslations({ family: 'Familiar XL' }, 'app', 'cl');
  expect(getSize('family')).toBe('Familiar XL');
});

test('the steps of an offer ask for any pizza alike, and for extras as for sides', () => {
  const { getStepCategoryName, getStepCategoryTitle } = namesIn('gt');
  expect([getStepCategoryName('extra'), getStepCategoryTitle('byop'), getStepCategoryTitle('sauce')]).toEqual(
    ['Entrada', 'Elige tu pizza', undefined],
  );
});
