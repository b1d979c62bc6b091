import { ownTexts } from '@translations/tables';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';

const strings = ownTexts(
  {
    codeIsGone: 'Quitamos el código {{0}} de tu pedido.',
    otherStore: 'Si también vale en tu nueva tienda, ingrésalo de nuevo.',
  },
  {
    codeIsGone: 'Retirámos o código {{0}} do teu pedido.',
    otherStore: 'Se também for válido na tua nova loja, introdu-lo de novo.',
  },
  { cr: { otherStore: 'Si también vale en tu nueva tienda, ingresalo de nuevo.' } },
);

/** Tells the customer that the cart's code was removed, and why. The default reason is another store. */
export const showLostCode = (code: string, reason = strings.OTHER_STORE()): Thunk =>
  dialogActions.showDialog(messageDialogs.attention(`${strings.CODE_IS_GONE(code)}\n${reason}`));
