import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  {
    confirmDefault: 'Sí',
    denyDefault: 'No',
  },
  {
    confirmDefault: 'Sim',
    denyDefault: 'Não',
  },
);

export default buildTranslations(table, 'customDialog');
export const strings = buildConstants(table, 'customDialog');
