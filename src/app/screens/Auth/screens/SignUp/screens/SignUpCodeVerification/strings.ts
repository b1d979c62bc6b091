import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    title: 'Validación',
    subtitle: 'Ingresa el código que recibiste en tu email para validar tu cuenta',
  },
  {
    title: 'Validação',
    subtitle: 'Introduz o código que recebeste no teu email para validares a tua conta',
  },
);
