import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    paymentMethods: 'Métodos de Pago',
    available: 'Disponibles',
    myCards: 'Tus tarjetas inscritas',
    cashNotAvailable:
      '*El pago en efectivo no se encuentra habilitado actualmente en esta tienda para compras mayores a {{0}}',
    helpText: '* Los datos de la tarjeta se solicitarán tras confirmar este pedido',
  },
  {
    paymentMethods: 'Meios de Pagamento',
    available: 'Disponíveis',
    myCards: 'Os seus cartões registados',
    cashNotAvailable:
      '*Atualmente, o pagamento em dinheiro não está ativado nesta loja para compras acima de {{0}}',
    helpText: '* Os dados do cartão serão solicitados após confirmação desta encomenda',
  },
  { cr: { myCards: 'Mis tarjetas de crédito' } },
);
