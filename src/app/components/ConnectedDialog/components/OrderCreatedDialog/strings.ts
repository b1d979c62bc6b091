import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    successfulOrder: 'Tu pedido se ha realizado con éxito.',
    enjoyYourOrder: '¡Disfruta tu pedido de Crustova! ',
    youGot: 'Sumaste',
    goToOrder: 'Ir a mi pedido',
    confirm: 'Cerrar',
  },
  {
    successfulOrder: 'O teu pedido realizou-se com êxito.',
    enjoyYourOrder: 'Desfruta da tua pizza Crustova',
    youGot: 'Ganhaste',
    goToOrder: 'Ir para o meu pedido',
    confirm: 'Fechar',
  },
  {
    cl: {
      enjoyYourOrder: '¡Disfruta tu Crustova!',
    },
    es: {
      enjoyYourOrder: '¡Disfruta tu Crustova!',
    },
  },
);
