/*
 * Holds the Spanish and Portuguese wording of the dialog shown when no line is available: one
 * message per reason, a shared title and the button labels. `understood` labels the button for a
 * repeated order, and `accept` the one for the other two reasons.
 */
import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    title: 'Lo sentimos',
    repeatOrderNoItemsMsg: 'Ninguno de los productos se encuentra en el menú actual',
    changeDeliveryNoItemsMsg: 'Ningún producto se encuentra en el nuevo menú',
    itemsUnavailableNoItemsMsg: 'Ninguno de los productos se encuentra en el menú actual',
    accept: 'Confirmar',
    deny: 'Cancelar',
    understood: 'Entendido',
  },
  {
    title: 'Pedimos desculpa',
    repeatOrderNoItemsMsg: 'Nenhum dos produtos escolhidos está disponível no menu atual',
    changeDeliveryNoItemsMsg: 'Nenhum dos produtos se encontra disponível no novo menu',
    itemsUnavailableNoItemsMsg: 'Nenhum dos produtos escolhidos está disponível no menu atual',
    accept: 'Confirmar',
    deny: 'Cancelar',
    understood: 'Entendido',
  },
);
