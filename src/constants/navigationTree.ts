import type { RouteName } from './routes';
import { crustoPointsEnabled } from './settings';

/** A navigator and its routes, in order; the first one opens with it. */
export interface Navigator {
  kind: 'stack' | 'tabs';
  /** Whether "back" returns to the tab visited before. Otherwise it leaves the tabs. */
  remembersTabs?: boolean;
  routes: readonly RouteName[];
  /** The navigators inside some of these routes. */
  nested?: Partial<Record<RouteName, Navigator>>;
}

export const orderTabs: Navigator = { kind: 'tabs', routes: ['ActiveOrders', 'PastOrders'] };

export const homeTabs: Navigator = {
  kind: 'tabs',
  remembersTabs: true,
  routes: [
    'Menu',
    'Promotions',
    ...(crustoPointsEnabled ? (['Points'] as const) : []),
    'Orders',
    'Profile',
    'GiftCard',
  ],
  nested: { Orders: orderTabs },
};

export const mainStack: Navigator = {
  kind: 'stack',
  routes: [
    'InitialLoading',
    'Login',
    'SignUp',
    'EnterAddress',
    'EditAddress',
    'PickUpOrDelivery',
    'FixLocation',
    'RecoverPassword',
    'RecoverPasswordCodeVerification',
    'PasswordRecoverySuccess',
    'GuestInformation',
    'GuestPasswordInput',
    'CodeVerification',
    'StoreLocation',
    'OnlinePayment',
    'Home',
    'Cart',
    'MakeYourPizza',
    'PizzaBase',
    'PizzaLeftHalf',
    'PizzaRightHalf',
    'MakeYourOfferStep',
    'TermsAndConditions',
    'MyAddresses',
    'MyCoupons',
    'MyCards',
    'HandleAddress',
    'ScannerQrCode',
    'HelpCategories',
    'HelpArticles',
    'ContactForm',
    'FindStores',
    'AccountConfiguration',
    'PasswordConfiguration',
    'PhoneConfiguration',
    'PhoneUpdateVerification',
    'DeliveryTime',
    'ScheduleDeliveryTime',
    'CompanyForm',
    'SocialLogin',
    'MyCompanies',
    'CardAddition',
    'DeleteAccount',
    'OrderBuilder',
  ],
  nested: { Home: homeTabs },
};

/** The root stack. Sheets open here, above all other screens except the maintenance notice. */
export const rootStack: Navigator = {
  kind: 'stack',
  routes: [
    'MainStack',
    'ModalPaymentMethods',
    'CrossSelling',
    'CheckOrder',
    'Modal',
    'NestedModal',
    'Maintenance',
  ],
  nested: { MainStack: mainStack },
};
