import { spanishAndPortuguese } from '../tables';

const spanish = (feature: string) => ({
  storeQuickOrder: `Para acceder a la funcionalidad de ${feature} debes tener una tienda seleccionada`,
  definedQuickOrder: `Para acceder a la funcionalidad de ${feature} debes tener un pedido seleccionado como este`,
  guestUserQuickOrder: `Para acceder a la funcionalidad de ${feature} debes iniciar sesión con una cuenta registrada`,
});

export const quickOrder = spanishAndPortuguese(
  spanish('Quick Order'),
  {
    storeQuickOrder: 'Para acessar a funcionalidade Zu Zov Uvidu, você deve ter uma loja selecionada',
    definedQuickOrder:
      'Para acessar a funcionalidade Zu Zov Uvidu, você deve ter um pedido selecionado como este',
    guestUserQuickOrder:
      'Para acessar a funcionalidade Zu Zov Uvidu, você deve fazer login com uma conta registrada.',
  },
  { cl: spanish('Zu Zov Uvidu'), es: spanish('Zu Zov Uvidu') },
);
