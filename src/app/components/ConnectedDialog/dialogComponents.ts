import { lazyComponent } from '@components/lazyComponent';
import type { DialogType } from '@state/dialog/types';
import type { FunctionComponent } from 'react';
import { LoadingDialog } from './components/LoadingDialog';
import { SimpleDialog } from './components/SimpleDialog';
import type { DialogProps } from './types';

type DialogComponent<Type extends DialogType> = FunctionComponent<DialogProps<Type>> & {
  /** How long it takes to leave the screen, in milliseconds. */
  closeDelay?: number;
};

/**
 * Which component draws the dialogs of each type. One that slides in from below stands there `inSheet`.
 * The plain ones are at hand from the start; the code of the others comes later.
 */
export const dialogComponents: { [Type in DialogType]: DialogComponent<Type> } = {
  loading: LoadingDialog,
  simpleDialog: SimpleDialog,
  creatingOrder: lazyComponent(
    async () => (await import('./components/OrderCreatingDialog')).OrderCreatingDialog,
  ),
  orderCreated: lazyComponent(
    async () => (await import('./components/OrderCreatedDialog')).OrderCreatedDialog,
  ),
  missingItems: lazyComponent(
    async () => (await import('./components/MissingItems/MissingItemsDialog')).MissingItemsDialog,
  ),
  noItemsLeft: lazyComponent(
    async () => (await import('./components/MissingItems/NoItemsToAddDialog')).NoItemsToAddDialog,
  ),
  blockedItems: lazyComponent(
    async () => (await import('./components/BlockedItemsDialog')).BlockedItemsDialog,
  ),
  dynamicPrices: lazyComponent(
    async () => (await import('./components/DynamicPricesDialog')).DynamicPricesDialog,
  ),
  paymentError: lazyComponent(
    async () => (await import('./components/PaymentErrorDialog')).PaymentErrorDialog,
  ),
  addCreditCardInfo: lazyComponent(
    async () => (await import('./components/AddCreditCardInfo')).AddCreditCardInfo,
  ),
  requestCVC: lazyComponent(async () => (await import('./components/CvcPromptDialog')).CvcPromptDialog),
  deleteCardDialog: lazyComponent(
    async () => (await import('./components/DeleteCardDialog')).DeleteCardDialog,
  ),
};
