/*
 * Holds the Spanish and Portuguese texts for a store that can't take the order now.
 */
import { ownTexts } from '@translations/tables';

/**
 * onlyDeliverySubtitle introduces the hours of whichever delivery type the dialog names, not just
 * delivery, so its wording must stay neutral. The title and message of that prefix belong to the
 * delivery-only case.
 */
export const strings = ownTexts(
  {
    closedStore: 'La tienda se encuentra cerrada',
    futureOrder: 'La tienda se encuentra cerrada, pero puedes programar tu orden',
    onlyDeliveryTitle: 'La tienda no se encuentra disponible para retiro en local',
    onlyDeliveryMessage: 'Esta tienda solo está recibiendo pedidos por delivery.',
    onlyDeliverySubtitle: 'Los horarios de atención son los siguientes:',
    accept: 'Volver',
  },
  {
    closedStore: 'A loja está fechada',
    futureOrder: 'A loja está fechada, mas você pode programar seu pedido',
    onlyDeliveryTitle: 'Esta loja não está disponível para levantamento no local.',
    onlyDeliveryMessage:
      'Esta loja está recebendo pedidos de entrega, verifique seu endereço se houver entrega disponível.',
    onlyDeliverySubtitle: 'O horário de atendimento é o seguinte:',
    accept: 'Voltar',
  },
);
