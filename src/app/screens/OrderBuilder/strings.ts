import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    continue: 'Continuar',
    finalize: 'Finalizar',
    addToCart: 'Añadir al carrito',
    buyNow: 'Comprar ahora',
    baseComboPrice: 'Precio base combo',
    sauce: 'Salsa',
    modify: 'Personalizar',
    total: 'Total pedido:',
  },
  {
    continue: 'Continuar',
    finalize: 'Finalizar',
    addToCart: 'Adicionar ao Pedido',
    buyNow: 'Comprar agora',
    baseComboPrice: 'Preço base do combo',
    sauce: 'Molho',
    modify: 'Personalizar',
    total: 'Total do pedido:',
  },
);
