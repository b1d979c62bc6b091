/*
 * Supplies the sentences that tell what the quick order still needs, such as a store or a
 * registered account, and a phrase that asks for the favourite order. The feature's name is
 * inserted when the module loads, so these texts have no placeholders left to fill.
 */
import { QUICK_ORDER_NAME } from '../quickOrderName';
import { spanishAndPortuguese } from '../tables';

/**
 * Without a third table, the Spanish sentences differ between countries only in that name: 'Quick
 * Order' in Costa Rica, Guatemala and Panama, 'Pedido rápido' in the others.
 */
export const quickOrder = spanishAndPortuguese(
  {
    storeQuickOrder: `Para acceder a la funcionalidad de ${QUICK_ORDER_NAME} debes tener una tienda seleccionada`,
    definedQuickOrder: `Para acceder a la funcionalidad de ${QUICK_ORDER_NAME} debes tener un pedido seleccionado como este`,
    guestUserQuickOrder: `Para acceder a la funcionalidad de ${QUICK_ORDER_NAME} debes iniciar sesión con una cuenta registrada`,
    myTopOrderInvocationPhrase: 'Quiero realizar mi pedido favorito en Crustova',
  },
  {
    storeQuickOrder: `Para acessar a funcionalidade ${QUICK_ORDER_NAME}, você deve ter uma loja selecionada`,
    definedQuickOrder: `Para acessar a funcionalidade ${QUICK_ORDER_NAME}, você deve ter um pedido selecionado como este`,
    guestUserQuickOrder: `Para acessar a funcionalidade ${QUICK_ORDER_NAME}, você deve fazer login com uma conta registada.`,
    myTopOrderInvocationPhrase: 'Quero fazer meu pedido favorito no Crustova',
  },
);
