/*
 * Sets up examples of messages, loading states, app updates and cart notices. Some entries use
 * ready-made dialog functions, others write the descriptor out. Loading dialogs get a thunk that
 * closes them after a delay, and the last entry sends a second dialog after the first.
 */
import { cartDialogs } from '@state/cart/dialogs';
import type { Thunk } from '@state/core/actions';
import { dialogActions } from '@state/dialog/actions';
import { messageDialogs } from '@state/dialog/entries/messages';
import { strings } from '@translations/home';
import { opening } from '../opening';

const WAITING_TIME = 3000;

/**
 * Starts counting when the thunk is dispatched and returns at once. The close action names no
 * dialog, so it isn't tied to the one the example opened.
 */
const closeLater: Thunk = dispatch => {
  setTimeout(() => dispatch(dialogActions.closeDialog()), WAITING_TIME);
};

export const examples = {
  Failure: opening(() => messageDialogs.onFailure('No encontramos tu dirección. Inténtalo nuevamente.')),
  'Failure without a text': opening(() => messageDialogs.onFailure()),
  'Rule of the cart': opening(() => messageDialogs.attention('La bebida gratis va con una pizza familiar.')),
  'Loading, for three seconds': opening(messageDialogs.loading, closeLater),
  'Creating, for three seconds': opening(messageDialogs.loadingOrderCreated, closeLater),
  'Loading with a text': opening(
    () => ({ dialogType: 'loading', dialogContent: { message: 'Estamos preparando tu carrito' } }),
    closeLater,
  ),
  'Update offered': opening(() => messageDialogs.updateApp(false)),
  'Update demanded': opening(() => messageDialogs.updateApp(true)),
  'Coupon steps': opening(messageDialogs.couponSteps),
  'Products added': opening(messageDialogs.topOrderItemsAdded),
  'Remove from a combo': opening(() => messageDialogs.obRemoveItem(() => undefined, { name: 'Pepperoni' })),
  'Wallet app missing': opening(messageDialogs.installFpay),
  'Exit without address': opening(() => cartDialogs.exitWithoutEnteringAddress()),
  'Two after one another': opening(
    () => messageDialogs.onFailure(strings.STORE_DOES_NOT_EXIST()),
    dispatch => {
      // A delay of 0 still puts the dispatch off until the running code has finished, so the
      // second dialog is sent after the synchronous part of opening the first.
      setTimeout(() => dispatch(dialogActions.showDialogs([messageDialogs.topOrderItemsAdded()])), 0);
    },
  ),
};
