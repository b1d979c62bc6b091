/*
 * Builds the lookups for texts about the account and its session. They read their own table
 * instead of the shared registry, so the server's replacements don't reach them. `HELLO('Ana')`
 * gives '¡Hola, Ana!' at the call, whereas the quick order's name is inserted when the module
 * loads.
 */
import { QUICK_ORDER_NAME } from './quickOrderName';
import { ownTexts } from './tables';

export const strings = ownTexts(
  {
    hello: '¡Hola, {{0}}!',
    linkAccount: 'Vincular cuenta',
    timesChangeText:
      '¡Los tiempos cambian y Crustova te acompaña! Actualiza tu cuenta e ingresa a la nueva experiencia de pedir pizza.',
    loggedQuickOrder: `Para acceder a la funcionalidad de ${QUICK_ORDER_NAME} debes tener una sesión iniciada`,
  },
  {
    hello: 'Olá, {{0}}!',
    linkAccount: 'Vincular conta',
    timesChangeText:
      'Os tempos mudam e a Crustova acompanha estas mudanças! Atualiza a tua conta e entra na nova experiência de pedir pizza.',
    loggedQuickOrder: `Para acessar a funcionalidade ${QUICK_ORDER_NAME}, você deve estar logado`,
  },
);
