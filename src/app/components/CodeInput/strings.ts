import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  {
    invalidCode: 'El código introducido es inválido, intente nuevamente',
    defaultError: 'Hubo un error en la verificación, intente nuevamente.',
  },
  {
    invalidCode: 'O código introduzido não é válido, tente novamente',
    defaultError: 'Houve um erro na verificação',
  },
);

export default buildTranslations(table, 'codeInput');
export const strings = buildConstants(table, 'codeInput');
