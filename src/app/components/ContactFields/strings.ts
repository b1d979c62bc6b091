import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  { name: 'Nombre', email: 'Email', phone: 'Teléfono' },
  { name: 'Nome', email: 'Email', phone: 'Telefone' },
);
