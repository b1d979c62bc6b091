import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    somethingMissing: '¿Te faltó algo?',
    noThankYou: 'No, gracias',
    goToCheckout: 'Ir al Checkout',
  },
  {
    somethingMissing: 'Faltou alguma coisa?',
    noThankYou: 'Não, obrigado!',
    goToCheckout: 'Ir para o Checkout',
  },
  { cr: { somethingMissing: '¿Querés pedir algo más?' } },
);
