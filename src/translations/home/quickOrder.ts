import { spanishAndPortuguese } from '../tables';

const spanish = (feature: string) => ({
  storeQuickOrder: `Para acceder a la funcionalidad de ${feature} debes tener una tienda seleccionada`,
  definedQuickOrder: `Para acceder a la funcionalidad de ${feature} debes tener un pedido seleccionado como este`,
  guestUserQuickOrder: `Para acceder a la funcionalidad de ${feature} debes iniciar sesión con una cuenta registrada`,
  myTopOrderInvocationPhrase: 'Quiero realizar mi pedido favorito en Crustova',
});

export const quickOrder = spanishAndPortuguese(
  spanish('Quick Order'),
  {
    storeQuickOrder: 'Para acessar a funcionalidade Zu Zov Uvidu, você deve ter uma loja selecionada',
    definedQuickOrder:
      'Para acessar a funcionalidade Zu Zov Uvidu, você deve ter um pedido selecionado como este',
    guestUserQuickOrder:
      'Para acessar a funcionalidade Zu Zov Uvidu, você deve fazer login com uma conta registrada.',
    myTopOrderInvocationPhrase: 'Quero fazer meu pedido favorito no Crustova',
  },
  { cl: spanish('Zu Zov Uvidu'), es: spanish('Zu Zov Uvidu') },
);
