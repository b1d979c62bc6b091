import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    somethingMissing: '¿Te faltó algo?',
    noThankYou: 'No, gracias',
    goToCheckout: 'Ir al Checkout',
    add: 'Agregar',
    alcoholLimitExceeded: 'El máximo permitido para bebidas alcohólicas es de {{0}} unidades',
  },
  {
    somethingMissing: 'Faltou alguma coisa?',
    noThankYou: 'Não, obrigado!',
    goToCheckout: 'Ir para o Checkout',
    add: 'Adicionar',
    alcoholLimitExceeded: 'O máximo permitido para bebidas alcoólicas é {{0}} unidades',
  },
  { cr: { somethingMissing: '¿Querés pedir algo más?' } },
);
