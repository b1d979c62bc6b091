import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  { modify: 'Modificar', add: 'Agregar' },
  { modify: 'Modificar', add: 'Adicionar' },
  { es: { add: 'Añadir' } },
);
