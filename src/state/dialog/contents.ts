import type { DeliveryType } from '@constants/delivery';
import type { CardDetails } from '@services/models/account';
import type { CartLine, ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import type { Store } from '@services/models/store';
import type { ScheduleEntry } from '@translations/schedules';
import type { OrderTimer } from '../order/orderTimer';

/** What the dialogs of each type show and call. A type chooses the component that draws the dialog. */
export interface DialogContents {
  loading: LoadingContent | undefined;
  simpleDialog: SimpleContent;
  creatingOrder: CreatingOrderContent;
  orderCreated: OrderCreatedContent;
  missingItems: MissingItemsContent;
  noItemsLeft: MissingItemsContent;
  blockedItems: BlockedItemsContent;
  dynamicPrices: DynamicPricesContent;
  businessHours: BusinessHoursContent;
  upsellingModal: undefined;
  modifyPizzaV2: ModifyPizzaContent;
  paymentError: { responseError?: string | null };
  /** The form stays until what it calls has ended. */
  addCreditCardInfo: { onAcceptDialog: (details: CardDetails) => unknown };
  requestCVC: { handleAccept: (code: string) => unknown };
  deleteCardDialog: DeleteCardContent;
  crustoPointsGuest: CrustoPointsGuestContent;
  loyaltyOldUsers: undefined;
  shareWithFriends: undefined;
}

export interface LoadingContent {
  message?: string;
  /** The animated pizza box in place of the plain spinner. */
  pizzaSpinner?: boolean;
  /** The customer needn't wait for the end. */
  canLeave?: boolean;
}

/** A title, a message and one or two buttons. */
export interface SimpleContent {
  title?: string;
  message: string;
  acceptText: string;
  denyText?: string;
  /** Shows the deny button. */
  secondAction?: boolean;
  /** One of the app's pictures, or one to fetch. */
  image?: 'ic_error_warning' | { uri: string };
  iconName?: 'alert-circle-outline';
  iconSize?: number;
  /** A colour of the theme. */
  iconColor?: 'basil500';
  showCloseIcon?: boolean;
  /** Whether the message is centred, which it is unless this is false. */
  center?: boolean;
  /** Keeps the dialog open when its accept button is pressed. */
  shouldForceUpdate?: boolean;
  /** Until it is answered, the app hasn't started, and links wait. */
  holdsStart?: boolean;
  /** Runs once the dialog has left the queue, so that it may show another. */
  onAcceptDialog?: () => unknown;
  /** Runs before the dialog is closed. */
  onRejectDialog?: () => unknown;
}

/** An order that is about to be sent. */
export interface ConfirmedOrder {
  items: readonly CartLine[];
  /** With all that the customer pays. */
  total: number;
  deliveryType: DeliveryType;
  /** The address that it goes to, or the name of the store or public space where it is fetched. */
  place: string;
  /** Of an order for later. */
  requestedTime?: string | null;
}

export interface CreatingOrderContent {
  /** From `startOrderTimer`. */
  timer: OrderTimer;
  order: ConfirmedOrder;
  onTrackCancelOrder: () => unknown;
}

export interface OrderCreatedContent {
  /** Whether its button opens the orders. */
  leadsToOrders: boolean;
  /** That the order earns. */
  points: number;
  onAccept?: () => unknown;
  /** A guest wants the points. */
  onJoin?: () => unknown;
}

/** Why lines are missing: an old order is repeated, store or dispatch type change, or they have sold out. */
export type MissingItemsType = 'repeatOrder' | 'changeDelivery' | 'itemsUnavailable';

export interface MissingItemsContent {
  type: MissingItemsType;
  /** The lines that can't be ordered. */
  missingItems: readonly CartLine[];
  /** Goes on without them. */
  onAccept?: () => unknown;
}

export interface BlockedItemsContent {
  missingItems: readonly CartLine[];
  /** Keeps only the other lines in the cart. */
  onRemove: () => unknown;
}

/** A better price that the backend has found for the cart. */
export type PriceProposal =
  | { type: 'comboDetected'; itemsNames: string; offersAmount?: number }
  | { type: 'offerCompletions'; itemName: string }
  | { type: 'appliedPromos'; itemName: string };

export type DynamicPricesContent = PriceProposal & {
  price: number;
  savedCash?: number;
  /** Changes the cart, which starts loading its new prices at once. */
  onAccept: () => unknown;
  /** Leaves the cart as it was after all. */
  onTakeBack?: () => unknown;
};

/** Why a store takes no order now. */
export interface BusinessHoursContent {
  schedules: readonly ScheduleEntry[];
  /** It is closed, but an order can be scheduled. */
  futureOrder?: boolean;
  /** How the customer wants to have it. */
  deliveryType?: DeliveryType;
  selectedStore?: Pick<Store, 'deliveryOpen'>;
}

export interface ModifyPizzaContent {
  /** As the menu has the pizza. */
  entry: MenuEntry;
  /** The one of the cart that is changed. */
  line?: ProductLine;
}

export interface DeleteCardContent {
  title: string;
  /** The card's name stands out in the middle. */
  message: { left: string; middle: string; right: string };
  acceptText: string;
  denyText: string;
  onAcceptDialog?: () => unknown;
  onRejectDialog?: () => unknown;
}

/** The ways on for who has no account, and so no points. */
export interface CrustoPointsGuestContent {
  onLogIn: () => unknown;
  onSignIn: () => unknown;
  goToMenu: () => unknown;
}
