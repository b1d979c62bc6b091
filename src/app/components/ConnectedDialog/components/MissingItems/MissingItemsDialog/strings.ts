/*
 * Holds the Spanish and Portuguese wording of the dialog about lines that will be removed from the
 * cart. Each of the three reasons has a warning, a confirmation question and a button label, while
 * the title and the cancel label are shared. The dialog reads the keys in upper snake case, so
 * `repeatOrderAccept` is read as `REPEAT_ORDER_ACCEPT()`.
 */
import { ownTexts } from '@translations/tables';

/**
 * A key renamed in one language has to be renamed in the other and in the dialog. The third table
 * holds a different wording for a single key, under `es`: it says "domicilio / recoger" where the
 * first table says "delivery / pickup".
 */
export const strings = ownTexts(
  {
    title: 'Advertencia',
    repeatOrderWarningMsg:
      'Los siguientes productos no se encuentran en el menú actual y serán retirados de tu carrito:',
    changeDeliveryWarningMsg:
      'Si cambias la opción de delivery / pickup, los siguientes ítems serán retirados de tu carrito:',
    itemsUnavailableWarningMsg:
      'Los siguientes productos no se encuentran en el menú actual y serán retirados de tu carrito:',
    repeatOrderConfirmationMsg: '¿Seguro que deseas proseguir?',
    changeDeliveryConfirmationMsg: '¿Seguro que quieres hacer la modificación?',
    itemsUnavailableConfirmationMsg: '¿Seguro que deseas proseguir?',
    repeatOrderAccept: 'Confirmar',
    changeDeliveryAccept: 'Confirmar modificación',
    itemsUnavailableAccept: 'Confirmar',
    deny: 'Cancelar',
  },
  {
    title: 'Advertência',
    repeatOrderWarningMsg:
      'Os seguintes produtos não se encontram no menu atual e vão ser retirados do cesto:',
    changeDeliveryWarningMsg:
      'Se mudares a opção para Delivery/Take away, os seguintes itens serão retirados do cesto:',
    itemsUnavailableWarningMsg:
      'Os seguintes produtos não se encontram no menu atual e vão ser retirados do cesto:',
    repeatOrderConfirmationMsg: 'Tens a certeza de que queres continuar?',
    changeDeliveryConfirmationMsg: 'Tens a certeza de que queres efetuar a alteração?',
    itemsUnavailableConfirmationMsg: 'Tens a certeza de que queres continuar?',
    repeatOrderAccept: 'Confirmar',
    changeDeliveryAccept: 'Confirmar modificação',
    itemsUnavailableAccept: 'Confirmar',
    deny: 'Cancelar',
  },
  {
    es: {
      changeDeliveryWarningMsg:
        'Si cambias la opción de domicilio / recoger, los siguientes ítems serán retirados de tu carrito:',
    },
  },
);
