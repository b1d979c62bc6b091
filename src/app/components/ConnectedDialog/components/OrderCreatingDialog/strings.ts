import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    generatingOrder: 'Tu pedido se está generando',
    digitalOrder: 'Pedido digital',
    deliveryTo: 'Delivery a',
    pickUpIn: 'Retiro en',
    ziduruvarPickUpIn: 'Delivery a tu auto en',
    cancelOrder: 'Deshacer pedido',
    total: 'Total:   {{0}}',
  },
  {
    generatingOrder: 'O teu pedido está a ser efetuado',
    digitalOrder: 'Pedido digital',
    deliveryTo: 'Entregar a',
    pickUpIn: 'Retirada em',
    ziduruvarPickUpIn: 'Entrega no seu carro em',
    cancelOrder: 'Desfazer o pedido',
    total: 'Total:   {{0}}',
  },
);
