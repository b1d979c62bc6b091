import type { RouteName } from '@constants/routes';
import type { Position } from '@platform/location';
import type { Company } from '@services/models/account';
import type { Address, SavedAddress } from '@services/models/address';
import type { OfferLine, ProductLine } from '@services/models/cart';
import type { PublicSpace, Schedule } from '@services/models/delivery';
import type { HelpCategory, HelpSearchResult } from '@services/models/help';
import type { Store } from '@services/models/store';
import type { ShownOrder } from '@state/cart/verifyPrices';
import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** An account whose e-mail address must still be confirmed. */
export interface NewAccount {
  email: string;
  /** It is absent if the customer has forgotten it. */
  password?: string;
}

/** The options for a sheet's header and content. */
export interface SheetOptions {
  shouldShowHeader?: boolean;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** An element below the title or, without a title, in its place. */
  titleComponent?: ReactElement;
  shouldShowGoBack?: boolean;
  /** Whether there is a close button. Without a header it is placed above the content. */
  shouldShowClose?: boolean;
  /** Replaces the action of the back button, and of the close button if both are shown. */
  onGoBack?: () => unknown;
  /** Replaces the action of the close button. */
  onClose?: () => unknown;
  /** The style of the whole sheet. */
  styleContainer?: StyleProp<ViewStyle>;
  styleContent?: StyleProp<ViewStyle>;
}

type Sheet = {
  content: ReactNode;
  wrapperModalProps?: SheetOptions;
  /** The distance from the top of the screen within which a swipe closes the sheet. The sheet sets it itself. */
  gestureResponseDistance?: number;
};

type Tab = { isGuestUser?: boolean };

/** A pizza of the menu, or the cart line to change. Without either, the customer designs a pizza. */
export interface PizzaToMake {
  menuable?: { id: number; name: string };
  line?: ProductLine;
}

/** A cart line to change, and the screen from which it was opened. */
export interface OfferOfCart {
  line: OfferLine;
  opener?: RouteName;
}

/** An offer to put together, or to change if it is in the cart. */
export type OfferToMake = { offerId: number; title: string; ofCart?: OfferOfCart };

/** The params of any route. */
export type Params = Readonly<Record<string, unknown>>;

/** The params of each route. Routes that are missing here have none. */
export interface RouteParams {
  Login: { isGuestUser?: boolean };
  SignUp: {
    isGuestUser?: boolean;
    userData?: { email?: string; password?: string; name?: string; phone?: string; birthdate?: string };
  };
  CodeVerification: { userData: NewAccount; goToOrders?: { goToCurrentOrder: boolean } };
  RecoverPassword: { email?: string };
  /** `isSecondCode` tells that the customer has just typed another code, which no longer works. */
  RecoverPasswordCodeVerification: { email: string; isUpdatePassword: boolean; isSecondCode?: boolean };
  /** `points` is what the order has earned. */
  GuestPasswordInput: { points: number };
  PhoneConfiguration: { phone: string | null };
  PasswordConfiguration: { userName: string };
  /** `article` is the search result that the customer has chosen. */
  HelpArticles: { category: HelpCategory; article?: HelpSearchResult };
  CompanyForm: { company?: Company };
  PasswordRecoverySuccess: { isUpdatePassword: boolean };
  SocialLogin: { provider: string; source: { uri: string } };
  Menu: Tab;
  Promotions: Tab;
  Points: Tab;
  Orders: Tab;
  Profile: Tab;
  GiftCard: Tab;
  /**
   * `goToCart` returns to the cart, from which the screen was opened. `address` is offered in place of the one to which
   * orders go.
   */
  EditAddress: { showCloseButton?: boolean; goToCart?: boolean; address?: Address };
  OrderBuilder: OfferToMake;
  /** `currentStep` is counted from 0. */
  MakeYourOfferStep: OfferToMake & { currentStep?: number };
  MakeYourPizza: { pizzaItem?: PizzaToMake };
  PizzaBase: { pizzaItem?: PizzaToMake };
  PizzaLeftHalf: { line?: ProductLine };
  PizzaRightHalf: { line?: ProductLine };
  /** `isUpdate` is set for registered customers, who are only asked for missing data. */
  GuestInformation: { isUpdate: boolean; seen?: ShownOrder; privacyPolicies?: boolean; companyId?: number };
  /** The gateway's page sets the screen's title. */
  OnlinePayment: { orderId: number; onlinePaymentRoute?: string };
  /** `withAddItems` is set when the screen is opened from the checkout: it then leads back there or to the menu. */
  CheckOrder: { withAddItems?: boolean; gestureResponseDistance?: number };
  ScannerQrCode: { onRead: (code: string) => void };
  CardAddition: { shouldUpdatePaymentMethod: boolean };
  StoreLocation: { storeInfo: Store | PublicSpace; orderCoordinates: Position };
  HandleAddress: { address?: SavedAddress };
  DeliveryTime: {
    selectedPaymentMethod?: { isOnline: boolean };
    onSubmit?: (schedule: Schedule | null) => void;
  };
  ScheduleDeliveryTime: { schedule?: Schedule; onSubmit?: (schedule: Schedule) => void };
  Modal: Sheet;
  NestedModal: Sheet;
}

export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : Readonly<Record<string, never>>;
