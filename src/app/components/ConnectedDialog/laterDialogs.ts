/** The dialogs that the first screens don't need. They are loaded together. */

export { AddCreditCardInfo } from './components/AddCreditCardInfo';
export { BlockedItemsDialog } from './components/BlockedItemsDialog';
export { CvcPromptDialog } from './components/CvcPromptDialog';
export { DeleteCardDialog } from './components/DeleteCardDialog';
export { DynamicPricesDialog } from './components/DynamicPricesDialog';
export { MissingItemsDialog } from './components/MissingItems/MissingItemsDialog';
export { NoItemsToAddDialog } from './components/MissingItems/NoItemsToAddDialog';
export { OrderCreatedDialog } from './components/OrderCreatedDialog';
export { OrderCreatingDialog } from './components/OrderCreatingDialog';
export { PaymentErrorDialog } from './components/PaymentErrorDialog';
