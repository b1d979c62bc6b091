import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    email: 'Email',
    name: 'Nombre',
    phone: 'Teléfono',
    continue: 'CONTINUAR',
    description: 'Necesitamos tus datos para realizar el pedido',
  },
  {
    email: 'Email',
    name: 'Nome',
    phone: 'Telefone',
    continue: 'CONTINUAR',
    description: 'Necessitamos dos teus dados para efectuar o pedido',
  },
);
