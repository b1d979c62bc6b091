import { lazyComponent } from '@components/lazyComponent';
import type { RouteName } from '@constants/routes';
import { InitialLoading } from '@screens/InitialLoading';
import type { ScreenComponent } from './screen';

type Screens<Name extends RouteName> = { [Route in Name]: ScreenComponent<Route> };

/** Declares the screens of an area. Its module exports them by their routes' names, and is loaded as a whole. */
const area = <Name extends RouteName>(load: () => Promise<Screens<Name>>, ...names: Name[]) =>
  Object.fromEntries(
    names.map(name => [name, lazyComponent(async () => (await load())[name])]),
  ) as Screens<Name>;

/** Routes that contain others, and routes without a screen. */
type WithoutScreen = 'MainStack' | 'Home' | 'Orders' | 'GuestSignUp' | 'PaymentMethods';

/**
 * The screen of each route. Only the first is loaded at the start. The areas follow in the order in which an order
 * needs them.
 */
export const screens: Screens<Exclude<RouteName, WithoutScreen>> = {
  InitialLoading,
  ...area(
    () => import('./areas/menu'),
    'Menu',
    'Promotions',
    'OrderBuilder',
    'MakeYourOfferStep',
    'MakeYourPizza',
    'PizzaBase',
    'PizzaLeftHalf',
    'PizzaRightHalf',
  ),
  ...area(() => import('./areas/sheets'), 'Modal', 'NestedModal', 'Maintenance'),
  ...area(
    () => import('./areas/delivery'),
    'EnterAddress',
    'FixLocation',
    'PickUpOrDelivery',
    'EditAddress',
    'StoreLocation',
    'FindStores',
    'MyAddresses',
    'HandleAddress',
    'DeliveryTime',
    'ScheduleDeliveryTime',
  ),
  ...area(
    () => import('./areas/order'),
    'CheckOrder',
    'CrossSelling',
    'Cart',
    'ModalPaymentMethods',
    'ScannerQrCode',
    'GuestInformation',
    'OnlinePayment',
    'CardAddition',
    'MyCards',
    'ActiveOrders',
    'PastOrders',
  ),
  ...area(
    () => import('./areas/account'),
    'Login',
    'SignUp',
    'CodeVerification',
    'RecoverPassword',
    'RecoverPasswordCodeVerification',
    'PasswordRecoverySuccess',
    'SocialLogin',
    'GuestPasswordInput',
    'Points',
    'GiftCard',
    'Profile',
    'AccountConfiguration',
    'PhoneConfiguration',
    'PhoneUpdateVerification',
    'PasswordConfiguration',
    'DeleteAccount',
    'MyCoupons',
    'MyCompanies',
    'CompanyForm',
  ),
  ...area(
    () => import('./areas/help'),
    'HelpCategories',
    'HelpArticles',
    'ContactForm',
    'TermsAndConditions',
  ),
};
