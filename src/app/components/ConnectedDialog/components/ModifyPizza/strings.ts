import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  { modify: 'Modificar', add: 'Agregar' },
  { modify: 'Modificar', add: 'Adicionar' },
  { es: { add: 'Añadir' } },
);

export default buildTranslations(table, 'modifyPizza');
export const strings = buildConstants(table, 'modifyPizza');
