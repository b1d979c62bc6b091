import type { Country } from '@constants/countries';
import { inCountry } from '../../test/country';
import { tables } from './translations';

test('every table of a screen or component is registered', () => {
  const { readdirSync } = jest.requireActual<{
    readdirSync: (folder: string, options: { recursive: true }) => string[];
  }>('node:fs');
  const forgotten = readdirSync('src/app', { recursive: true })
    .filter(file => file.endsWith('strings.ts'))
    .filter(
      file =>
        !tables.includes(
          jest.requireActual<typeof import('./screens/Maintenance/strings')>(`./${file}`).default,
        ),
    );
  expect(forgotten).toEqual([]);
});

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
