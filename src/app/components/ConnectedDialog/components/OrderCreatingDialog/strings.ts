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
    generatingOrder: 'O teu pedido está a ser efectuado',
    digitalOrder: 'Pedido digital',
    deliveryTo: 'Entregar a',
    pickUpIn: 'Retirada em',
    ziduruvarPickUpIn: 'Entrega não seu carro em',
    cancelOrder: 'Desfazer o pedido',
    total: 'Total:   {{0}}',
  },
);
