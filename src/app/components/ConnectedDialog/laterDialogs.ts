/** The dialogs that no first screen needs. Their code comes in one piece. */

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
