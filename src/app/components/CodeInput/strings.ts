/*
 * Holds the code field's texts in Spanish and Portuguese. A key such as `invalidCode` is read as
 * `INVALID_CODE()`.
 */
import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    code: 'Código',
    invalidCode: 'El código introducido es inválido, intente nuevamente',
    defaultError: 'Hubo un error en la verificación, intente nuevamente.',
  },
  {
    code: 'Código',
    invalidCode: 'O código introduzido não é válido, tente novamente',
    defaultError: 'Houve um erro na verificação',
  },
);
