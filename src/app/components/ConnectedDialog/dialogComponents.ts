import { lazyComponent } from '@components/lazyComponent';
import type { DialogType } from '@state/dialog/types';
import type { FunctionComponent } from 'react';
import { LoadingDialog } from './components/LoadingDialog';
import { SimpleDialog } from './components/SimpleDialog';
import type { DialogProps } from './types';

const later = () => import('./laterDialogs');
const loyalty = () => import('./loyaltyDialogs');
const gallery = () => import('./galleryDialogs');

type DialogComponent<Type extends DialogType> = FunctionComponent<DialogProps<Type>>;

/** The component for each type of dialog. The simple ones are loaded at the start, the others later. */
export const dialogComponents: { [Type in DialogType]: DialogComponent<Type> } = {
  loading: LoadingDialog,
  simpleDialog: SimpleDialog,
  creatingOrder: lazyComponent(async () => (await later()).OrderCreatingDialog),
  orderCreated: lazyComponent(async () => (await later()).OrderCreatedDialog),
  missingItems: lazyComponent(async () => (await later()).MissingItemsDialog),
  noItemsLeft: lazyComponent(async () => (await later()).NoItemsToAddDialog),
  blockedItems: lazyComponent(async () => (await later()).BlockedItemsDialog),
  dynamicPrices: lazyComponent(async () => (await later()).DynamicPricesDialog),
  businessHours: lazyComponent(async () => (await gallery()).BusinessHours, { isRare: true }),
  upsellingModal: lazyComponent(async () => (await gallery()).UpsellingModal, { isRare: true }),
  modifyPizzaV2: lazyComponent(async () => (await gallery()).ModifyPizza, { isRare: true }),
  paymentError: lazyComponent(async () => (await later()).PaymentErrorDialog),
  addCreditCardInfo: lazyComponent(async () => (await later()).AddCreditCardInfo),
  requestCVC: lazyComponent(async () => (await later()).CvcPromptDialog),
  deleteCardDialog: lazyComponent(async () => (await later()).DeleteCardDialog),
  crustoPointsGuest: lazyComponent(async () => (await loyalty()).CrustoPointsGuest),
  loyaltyOldUsers: lazyComponent(async () => (await loyalty()).LoyaltyOldUsersDialog),
  shareWithFriends: lazyComponent(async () => (await loyalty()).ShareWithFriendsDialog),
};

/** The duration of closing animations in milliseconds, for dialogs that slide. */
export const closingTimes: Partial<Record<DialogType, number>> = { modifyPizzaV2: 300 };
