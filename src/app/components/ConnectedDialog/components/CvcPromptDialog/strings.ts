import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  {
    requestCvcTitle: '¡Un ultimo paso!',
    requestCvcMessage: 'Ingresa el código de seguridad de tu tarjeta (CVC)',
    cardCodePlaceholder: '123',
    requestCvcAccept: 'Continuar',
    requestCvcCancel: 'Cerrar',
  },
  {
    requestCvcTitle: '¡Um último passo!!',
    requestCvcMessage: 'Digite o código de segurança do seu cartão (CVC)',
    cardCodePlaceholder: '123',
    requestCvcAccept: 'Continuar',
    requestCvcCancel: 'Fechar',
  },
);

export default buildTranslations(table, 'CvcPromptDialog');
export const strings = buildConstants(table, 'CvcPromptDialog');
