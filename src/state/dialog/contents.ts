import type { DeliveryType } from '@constants/delivery';
import type { CardDetails } from '@services/models/account';
import type { CartLine, ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import type { Store } from '@services/models/store';
import type { ScheduleEntry } from '@translations/schedules';
import type { OrderTimer } from '../order/orderTimer';

/** The contents and callbacks of each type of dialog. The type also selects the component. */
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
  /** The form stays open until this callback has ended. */
  addCreditCardInfo: { onAcceptDialog: (details: CardDetails) => unknown };
  requestCVC: { handleAccept: (code: string) => unknown };
  deleteCardDialog: DeleteCardContent;
  crustoPointsGuest: CrustoPointsGuestContent;
  loyaltyOldUsers: undefined;
  shareWithFriends: undefined;
}

export interface LoadingContent {
  message?: string;
  /** Whether to show the animated pizza box and not the plain spinner. */
  pizzaSpinner?: boolean;
  /** Whether the customer can close the dialog before the task has ended. */
  canLeave?: boolean;
}

/** A title, a message and one or two buttons. */
export interface SimpleContent {
  title?: string;
  message: string;
  acceptText: string;
  denyText?: string;
  /** Whether to show the second button. */
  secondAction?: boolean;
  /** One of the app's pictures, or the address of another one. */
  image?: 'ic_error_warning' | { uri: string };
  iconName?: 'alert-circle-outline';
  iconSize?: number;
  /** A colour of the theme. */
  iconColor?: 'basil500';
  showCloseIcon?: boolean;
  /** Whether the message is centred; true by default. */
  center?: boolean;
  /** Whether the dialog stays open when its first button is pressed. */
  shouldForceUpdate?: boolean;
  /** Whether the app's start, and with it any link, waits for the customer's answer. */
  holdsStart?: boolean;
  /** Runs after the dialog has left the queue, so that it can show another one. */
  onAcceptDialog?: () => unknown;
  /** Runs before the dialog is closed. */
  onRejectDialog?: () => unknown;
}

/** The details of an order that is about to be sent. */
export interface ConfirmedOrder {
  items: readonly CartLine[];
  /** The total that the customer pays. */
  total: number;
  deliveryType: DeliveryType;
  /** The delivery address, or the name of the store or public place where the customer collects the order. */
  place: string;
  /** The time of a scheduled order. */
  requestedTime?: string | null;
}

export interface CreatingOrderContent {
  /** The timer that `startOrderTimer` has returned. */
  timer: OrderTimer;
  order: ConfirmedOrder;
  onTrackCancelOrder: () => unknown;
}

export interface OrderCreatedContent {
  /** Whether the button opens the list of orders. */
  leadsToOrders: boolean;
  /** The points that the order earns. */
  points: number;
  onAccept?: () => unknown;
  /** Runs when a guest wants to join the points programme. */
  onJoin?: () => unknown;
}

/**
 * The reason why lines are missing: a past order is repeated, the store or way of delivery changes, or products have
 * sold out.
 */
export type MissingItemsType = 'repeatOrder' | 'changeDelivery' | 'itemsUnavailable';

export interface MissingItemsContent {
  type: MissingItemsType;
  /** The lines that can't be ordered. */
  missingItems: readonly CartLine[];
  /** Continues without the missing lines. */
  onAccept?: () => unknown;
}

export interface BlockedItemsContent {
  missingItems: readonly CartLine[];
  /** Removes the missing lines from the cart. */
  onRemove: () => unknown;
}

/** A cheaper way to buy the same cart. */
export type PriceProposal =
  | { type: 'comboDetected'; itemsNames: string; offersAmount?: number }
  | { type: 'offerCompletions'; itemName: string }
  | { type: 'appliedPromos'; itemName: string };

export type DynamicPricesContent = PriceProposal & {
  price: number;
  savedCash?: number;
  /** Accepts the proposal, and starts to price the changed cart. */
  onAccept: () => unknown;
  /** Cancels an accepted proposal, so that the cart remains as it was. */
  onTakeBack?: () => unknown;
};

/** The facts that explain why a store takes no order at the moment. */
export interface BusinessHoursContent {
  schedules: readonly ScheduleEntry[];
  /** Whether the closed store takes scheduled orders. */
  futureOrder?: boolean;
  /** The way of delivery that the customer has chosen. */
  deliveryType?: DeliveryType;
  selectedStore?: Pick<Store, 'deliveryOpen'>;
}

export interface ModifyPizzaContent {
  /** The pizza on the menu. */
  entry: MenuEntry;
  /** The cart line that is changed; absent for a new pizza. */
  line?: ProductLine;
}

export interface DeleteCardContent {
  title: string;
  /** The message in three parts. The middle one, the card's name, is emphasised. */
  message: { left: string; middle: string; right: string };
  acceptText: string;
  denyText: string;
  onAcceptDialog?: () => unknown;
  onRejectDialog?: () => unknown;
}

/** The buttons for customers without an account, who can't collect points. */
export interface CrustoPointsGuestContent {
  onLogIn: () => unknown;
  onSignIn: () => unknown;
  goToMenu: () => unknown;
}
