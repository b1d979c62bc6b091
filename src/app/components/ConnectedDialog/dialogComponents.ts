import type { DialogType } from '@state/dialog/types';
import type { ComponentType } from 'react';
import { AddCreditCardInfo } from './components/AddCreditCardInfo';
import { BlockedItemsDialog } from './components/BlockedItemsDialog';
import { CvcPromptDialog } from './components/CvcPromptDialog';
import { DeleteCardDialog } from './components/DeleteCardDialog';
import { DynamicPricesDialog } from './components/DynamicPricesDialog';
import { LoadingDialog } from './components/LoadingDialog';
import { MissingItemsDialog } from './components/MissingItems/MissingItemsDialog';
import { NoItemsToAddDialog } from './components/MissingItems/NoItemsToAddDialog';
import { OrderCreatedDialog } from './components/OrderCreatedDialog';
import { OrderCreatingDialog } from './components/OrderCreatingDialog';
import { PaymentErrorDialog } from './components/PaymentErrorDialog';
import { SimpleDialog } from './components/SimpleDialog';
import type { DialogProps } from './types';

type DialogComponent<Type extends DialogType> = ComponentType<DialogProps<Type>> & {
  /** How long it takes to leave the screen, in milliseconds. */
  closeDelay?: number;
};

/** Which component draws the dialogs of each type. One that slides in from below stands there `inSheet`. */
export const dialogComponents: { [Type in DialogType]: DialogComponent<Type> } = {
  loading: LoadingDialog,
  simpleDialog: SimpleDialog,
  creatingOrder: OrderCreatingDialog,
  orderCreated: OrderCreatedDialog,
  missingItems: MissingItemsDialog,
  noItemsLeft: NoItemsToAddDialog,
  blockedItems: BlockedItemsDialog,
  dynamicPrices: DynamicPricesDialog,
  paymentError: PaymentErrorDialog,
  addCreditCardInfo: AddCreditCardInfo,
  requestCVC: CvcPromptDialog,
  deleteCardDialog: DeleteCardDialog,
};
