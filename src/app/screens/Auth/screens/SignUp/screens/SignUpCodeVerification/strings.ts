import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  {
    title: 'Validación',
    subtitle: 'Ingresa el código que recibiste en tu email para validar tu cuenta',
  },
  {
    title: 'Validação',
    subtitle: 'Introduz o código que recebeste no teu email para validares a tua conta',
  },
);

export default buildTranslations(table, 'signupCodeVerification');
export const strings = buildConstants(table, 'signupCodeVerification');
