import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  { half: 'Mitad {{0}}', all: 'Toda' },
  { half: 'Metade {{0}}', all: 'Toda' },
  { es: { all: 'Entera' } },
);

export default buildTranslations(table, 'optionSides');
export const strings = buildConstants(table, 'optionSides');
