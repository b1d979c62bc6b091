import { CustomHeader } from '@components/CustomHeader';
import { ModalCloseButton } from '@components/ModalCloseButton';
import { byCountry } from '@constants/countries';
import { IS_NEW_IPHONE } from '@constants/device';
import { type RouteName, routes } from '@constants/routes';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { i18n } from '@translations/i18n';
import { AddAddressHeaderButton } from './components/AddAddressHeaderButton';
import { ClearSessionCloseButton } from './components/ClearSessionCloseButton';
import { coveringSheet, sheetCard, swipedFromAbove } from './sheetCard';

type Params = Readonly<Record<string, unknown>>;
type Options = StackNavigationOptions | ((route: { params?: Params }) => StackNavigationOptions);

/** A route in the navigation library's format. */
interface Route {
  key: string;
  name: string;
  params?: object;
}

const resolve = (options: Options, { params }: Pick<Route, 'params'>) =>
  typeof options === 'function' ? options({ params: { ...params } }) : options;

const none = () => null;

const hidden: StackNavigationOptions = { headerShown: false };

/** A transparent header without a title or a back button. */
const transparent: StackNavigationOptions = {
  headerTransparent: true,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colors.transparent },
  headerTitle: none,
  headerLeft: none,
};

/** The notch of newer iPhones is larger. This replaces the header's whole style. */
const notchMargin = IS_NEW_IPHONE ? { marginTop: 15 } : {};

const belowNotch: StackNavigationOptions = { headerStyle: notchMargin };

const flatUntitled: StackNavigationOptions = {
  headerTitle: none,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colors.white, ...notchMargin },
};

const onTabs: StackNavigationOptions = {
  ...belowNotch,
  // Without a back button, a long title can use the whole width.
  headerTitleContainerStyle: {},
  gestureEnabled: false,
};

/** Returns options with the title from the given param, or else the default title. */
const titledBy =
  (titleOf: (params: Params) => unknown, fallback: () => string): Options =>
  ({ params = {} }) => ({
    ...belowNotch,
    title: String(titleOf(params) || fallback()),
  });

const text = (key: string) => () => i18n.t(`app:${key}`);

const nameOfPizza = ({ pizzaItem }: Params) =>
  (pizzaItem as { menuable?: { name?: string } } | undefined)?.menuable?.name;

/** The options of routes whose header, card or gestures differ from their navigator's. */
const screensNavOptions: Partial<Record<RouteName, Options>> = {
  InitialLoading: hidden,
  Login: ({ params }) => ({
    ...transparent,
    ...coveringSheet,
    ...(params?.isGuestUser === true && { headerRight: () => <ModalCloseButton /> }),
  }),
  SignUp: { ...transparent, headerRight: ({ canGoBack }) => canGoBack && <ModalCloseButton /> },
  EnterAddress: {
    ...transparent,
    ...coveringSheet,
    headerRight: () => <ClearSessionCloseButton />,
  },
  EditAddress: { ...hidden, gestureEnabled: false },
  PickUpOrDelivery: hidden,
  FixLocation: flatUntitled,
  RecoverPassword: flatUntitled,
  RecoverPasswordCodeVerification: flatUntitled,
  PasswordRecoverySuccess: hidden,
  GuestInformation: {
    ...transparent,
    ...coveringSheet,
    headerRight: () => <ModalCloseButton />,
  },
  GuestPasswordInput: {
    ...transparent,
    gestureEnabled: false,
    headerStyle: { backgroundColor: colors.transparent, ...notchMargin },
  },
  CodeVerification: flatUntitled,
  StoreLocation: flatUntitled,
  OnlinePayment: titledBy(
    ({ onlinePaymentRoute }) => onlinePaymentRoute,
    () => '...',
  ),
  Cart: belowNotch,
  MakeYourPizza: route => ({
    ...resolve(titledBy(nameOfPizza, text('MakeYourPizza')), route),
    headerBackTitle: i18n.t('app:cancelNavigation'),
  }),
  PizzaBase: titledBy(none, text('pizzaByHalves')),
  PizzaLeftHalf: titledBy(none, text('pizzaByHalves')),
  PizzaRightHalf: titledBy(none, text('pizzaByHalves')),
  MakeYourOfferStep: titledBy(
    ({ title }) => title,
    () => '',
  ),
  MyAddresses: { ...belowNotch, headerRight: () => <AddAddressHeaderButton /> },
  MyCards: belowNotch,
  HandleAddress: titledBy(({ address }) => address && text('editAddress')(), text('addAddress')),
  Maintenance: { gestureEnabled: false },
  AccountConfiguration: belowNotch,
  PasswordConfiguration: flatUntitled,
  PhoneConfiguration: flatUntitled,
  PhoneUpdateVerification: flatUntitled,
  CompanyForm: titledBy(({ company }) => company && text('editCompany')(), text('addCompany')),
  SocialLogin: titledBy(
    ({ provider }) => provider,
    () => '...',
  ),
  Menu: {
    headerTitle: () => <CustomHeader />,
    headerTitleContainerStyle: { width: '100%', maxWidth: '100%', marginHorizontal: 0 },
    headerStyle: { backgroundColor: colors.basil500, borderBottomWidth: 0.5, elevation: 0 },
    gestureEnabled: false,
  },
  // In Spain the title is too long to fit beside the back button.
  TermsAndConditions: byCountry(
    { es: { headerTitleStyle: { ...fonts.sHeading, color: colors.basil500 } } },
    {},
  ),
  Promotions: onTabs,
  Points: onTabs,
  Orders: onTabs,
  Profile: onTabs,
  GiftCard: onTabs,
  ModalPaymentMethods: sheetCard,
  CrossSelling: sheetCard,
  CheckOrder: swipedFromAbove,
  Modal: swipedFromAbove,
  NestedModal: swipedFromAbove,
};

/** Returns a route's options, which include its title. */
export const optionsOf = (name: RouteName, route: Route): StackNavigationOptions => ({
  title: i18n.t(`app:${name}`),
  ...resolve(screensNavOptions[name] ?? {}, route),
});

/** Returns the current tab's options for the header above the tabs. */
export const childTabsNavigationOptions = (route: Route) => {
  const tab = getFocusedRouteNameFromRoute(route) ?? routes.Menu;
  return optionsOf(tab as RouteName, route);
};
