import { lazyComponent } from '@components/lazyComponent';
import type { RouteName } from '@constants/routes';
import { InitialLoading } from '@screens/InitialLoading';
import type { ScreenComponent } from './screen';

type Screens<Name extends RouteName> = { [Route in Name]: ScreenComponent<Route> };

/** An area's screens, which it exports by the names of their routes. Their code comes in one piece. */
const area = <Name extends RouteName>(load: () => Promise<Screens<Name>>, ...names: Name[]) =>
  Object.fromEntries(
    names.map(name => [name, lazyComponent(async () => (await load())[name])]),
  ) as Screens<Name>;

/** Routes that hold others, and those that lead nowhere. */
type WithoutScreen = 'MainStack' | 'Home' | 'Orders' | 'GuestSignUp' | 'PaymentMethods';

/**
 * The screen of each route. Only the first is there from the start; the code of the others comes later, in the order in
 * which somebody who orders needs it.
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
