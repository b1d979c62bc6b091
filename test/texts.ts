import type { TranslationTable } from '@translations/tables';

/**
 * Loads the shared texts of the module graph at hand:
 * `inCountry('pt', () => { loadSharedTexts(); return require('./x') as typeof import('./x'); })`.
 */
export const loadSharedTexts = () => {
  const { BUILD_COUNTRY } = require('@constants/countries') as typeof import('@constants/countries');
  const { i18n } = require('@translations/i18n') as typeof import('@translations/i18n');
  const { mergeTables } = require('@translations/tables') as typeof import('@translations/tables');
  const tables = [require('@translations/app'), require('@translations/home')] as {
    default: TranslationTable;
  }[];
  i18n.load(
    mergeTables(
      tables.map(table => table.default),
      BUILD_COUNTRY,
    ),
  );
};
