import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    continue: 'CONTINUAR',
    description: 'Necesitamos tus datos para realizar el pedido',
  },
  {
    continue: 'CONTINUAR',
    description: 'Necessitamos dos teus dados para efetuar o pedido',
  },
);
