import type { Country } from '@constants/countries';
import { inCountry } from '../../test/country';

test.each<[Country, string, string]>([
  ['cl', 'Carrito', 'Mediana'],
  ['es', 'Pedido', 'Mediana'],
  ['pt', 'Pedido', 'Média'],
])('a build for %s starts with its own texts', (country, cart, medium) => {
  const { i18n, strings } = inCountry(country, () => {
    require('./loadTranslations');
    return {
      ...(require('@translations/i18n') as typeof import('@translations/i18n')),
      ...(require('@translations/app') as typeof import('@translations/app')),
    };
  });
  expect([i18n.t('app:Cart'), strings.MEDIUM()]).toEqual([cart, medium]);
});
