import type { Thunk } from '@state/core/actions';
import { dialogActions } from '@state/dialog/actions';
import { getDialog } from '@state/dialog/registry';
import { strings } from '@translations/home';
import { opening } from '../opening';

const WAITING_TIME = 3000;

const closeLater: Thunk = dispatch => {
  setTimeout(() => dispatch(dialogActions.closeDialog()), WAITING_TIME);
};

export const examples = {
  Failure: opening(() => getDialog('onFailure')('No encontramos tu dirección. Inténtalo nuevamente.')),
  'Failure without a text': opening(() => getDialog('onFailure')()),
  'Rule of the cart': opening(() =>
    getDialog('deleteItemWithRules')('La bebida gratis va con una pizza familiar.', undefined),
  ),
  'Loading, for three seconds': opening(getDialog('loading'), closeLater),
  'Creating, for three seconds': opening(getDialog('loadingOrderCreated'), closeLater),
  'Loading with a text': opening(
    () => ({ dialogType: 'loading', dialogContent: { message: 'Estamos preparando tu carrito' } }),
    closeLater,
  ),
  'Update offered': opening(() => getDialog('updateApp')(false)),
  'Update demanded': opening(() => getDialog('updateApp')(true)),
  'Coupon steps': opening(getDialog('couponSteps')),
  'Products added': opening(getDialog('topOrderItemsAdded')),
  'Remove from a combo': opening(() => getDialog('obRemoveItem')(() => undefined, { name: 'Pepperoni' })),
  'Wallet app missing': opening(getDialog('installFpay')),
  'Exit without address': opening(() => getDialog('exitWithoutEnteringAddress')()),
  'Two after one another': opening(
    () => getDialog('onFailure')(strings.STORE_DOES_NOT_EXIST()),
    dispatch => {
      setTimeout(() => dispatch(dialogActions.showDialogs([getDialog('topOrderItemsAdded')()])), 0);
    },
  ),
};
