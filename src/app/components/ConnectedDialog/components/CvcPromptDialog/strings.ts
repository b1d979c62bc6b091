/*
 * Holds the Spanish and Portuguese texts of the security code prompt.
 */
import { ownTexts } from '@translations/tables';

/**
 * requestCvcMessage is also the accessible label of CardCodeField, so it must make sense without
 * the dialog around it.
 */
export const strings = ownTexts(
  {
    requestCvcTitle: '¡Un último paso!',
    requestCvcMessage: 'Ingresa el código de seguridad de tu tarjeta (CVC)',
    cardCodePlaceholder: '123',
    requestCvcAccept: 'Continuar',
    requestCvcCancel: 'Cerrar',
  },
  {
    requestCvcTitle: 'Um último passo!',
    requestCvcMessage: 'Digite o código de segurança do seu cartão (CVC)',
    cardCodePlaceholder: '123',
    requestCvcAccept: 'Continuar',
    requestCvcCancel: 'Fechar',
  },
);
