import type { RouteName } from '@constants/routes';
import type { Position } from '@platform/location';
import type { Company } from '@services/models/account';
import type { SavedAddress } from '@services/models/address';
import type { OfferLine, ProductLine } from '@services/models/cart';
import type { PublicSpace } from '@services/models/delivery';
import type { HelpCategory, HelpSearchResult } from '@services/models/help';
import type { Store } from '@services/models/store';
import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Schedule } from '../delivery/schedule';

/** An account whose e-mail is to be confirmed. */
interface NewAccount {
  email: string;
  password: string;
}

/** How a sheet shows what it holds. */
export interface SheetOptions {
  shouldShowHeader?: boolean;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Under the title, or in its place. */
  titleComponent?: ReactElement;
  shouldShowGoBack?: boolean;
  /** Without a header the button lies over the content. */
  shouldShowClose?: boolean;
  /** Runs in place of closing the sheet; with both buttons, for both. */
  onGoBack?: () => unknown;
  /** Runs in place of closing the sheet. */
  onClose?: () => unknown;
  /** Of the sheet. */
  styleContainer?: StyleProp<ViewStyle>;
  styleContent?: StyleProp<ViewStyle>;
}

type Sheet = {
  content: ReactNode;
  wrapperModalProps?: SheetOptions;
  /** The distance from the top of the screen within which a swipe may close the sheet; set by itself. */
  gestureResponseDistance?: number;
};

type Tab = { isGuestUser?: boolean };

/** A pizza of the menu, or the line of the cart that is changed. Without either the customer makes their own. */
export interface PizzaToMake {
  menuable?: { id: number; name: string };
  line?: ProductLine;
}

/** A line of the cart that is changed, and the screen that it was opened from. */
export interface OfferOfCart {
  line: OfferLine;
  opener?: RouteName;
}

/** An offer that is put together anew, or out of what the cart has of it. */
export type OfferToMake = { offerId: number; title: string; ofCart?: OfferOfCart };

/** Whatever a route may be opened with. */
export type Params = Readonly<Record<string, unknown>>;

/** What each route is opened with; those that aren't here take nothing. */
export interface RouteParams {
  Login: { isGuestUser?: boolean };
  SignUp: {
    isGuestUser?: boolean;
    userData?: { email?: string; password?: string; name?: string; phone?: string; birthdate?: string };
  };
  CodeVerification: { userData: NewAccount; goToOrders?: { goToCurrentOrder: boolean } };
  RecoverPassword: { email?: string };
  RecoverPasswordCodeVerification: { email: string; isUpdatePassword: boolean };
  /** The points that the order has earned. */
  GuestPasswordInput: { points: number };
  PhoneConfiguration: { phone: string | null };
  PasswordConfiguration: { userName: string };
  /** With the article that was found and chosen. */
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
  /** Opened from the cart, it leads back there. */
  EditAddress: { showCloseButton?: boolean; goToCart?: boolean };
  OrderBuilder: OfferToMake;
  /** Counts its steps from 0. */
  MakeYourOfferStep: OfferToMake & { currentStep?: number };
  MakeYourPizza: { pizzaItem?: PizzaToMake };
  PizzaBase: { pizzaItem?: PizzaToMake };
  PizzaLeftHalf: { line?: ProductLine };
  PizzaRightHalf: { line?: ProductLine };
  /** A registered customer is only asked for what the record lacks. */
  GuestInformation: { isUpdate: boolean; privacyPolicies?: boolean; companyId?: number };
  /** The gateway's page sets the title. */
  OnlinePayment: { orderId: number; onlinePaymentRoute?: string };
  /** From the checkout it leads back there or to the menu. */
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
