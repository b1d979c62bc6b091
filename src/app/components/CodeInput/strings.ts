import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    invalidCode: 'El código introducido es inválido, intente nuevamente',
    defaultError: 'Hubo un error en la verificación, intente nuevamente.',
  },
  {
    invalidCode: 'O código introduzido não é válido, tente novamente',
    defaultError: 'Houve um erro na verificação',
  },
);
