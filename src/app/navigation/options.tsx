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

/** A route as the navigation library hands it over. */
interface Route {
  key: string;
  name: string;
  params?: object;
}

const resolve = (options: Options, { params }: Pick<Route, 'params'>) =>
  typeof options === 'function' ? options({ params: { ...params } }) : options;

const none = () => null;

const hidden: StackNavigationOptions = { headerShown: false };

/** Laid over the top of the screen, without a ground, a title or a way back. */
const transparent: StackNavigationOptions = {
  headerTransparent: true,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colors.transparent },
  headerTitle: none,
  headerLeft: none,
};

/** Newer iPhones' notch reaches further down. Replaces the header's whole style. */
const notchMargin = IS_NEW_IPHONE ? { marginTop: 15 } : {};

const belowNotch: StackNavigationOptions = { headerStyle: notchMargin };

const flatUntitled: StackNavigationOptions = {
  headerTitle: none,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: colors.white, ...notchMargin },
};

const onTabs: StackNavigationOptions = {
  ...belowNotch,
  // No way back takes room from a long title.
  headerTitleContainerStyle: {},
  gestureEnabled: false,
};

/** The title that a param names, or else the given one. */
const titledBy =
  (titleOf: (params: Params) => unknown, fallback: () => string): Options =>
  ({ params = {} }) => ({
    ...belowNotch,
    title: String(titleOf(params) || fallback()),
  });

const text = (key: string) => () => i18n.t(`app:${key}`);

const nameOfPizza = ({ pizzaItem }: Params) =>
  (pizzaItem as { menuable?: { name?: string } } | undefined)?.menuable?.name;

/** What a route's header, card and gestures have of their own. The rest comes from its navigator. */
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
  // Spain's title would be cut off by the way back.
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

/** The options of a route: its own over the title that every route has. */
export const optionsOf = (name: RouteName, route: Route): StackNavigationOptions => ({
  title: i18n.t(`app:${name}`),
  ...resolve(screensNavOptions[name] ?? {}, route),
});

/** The header above the tabs is that of the tab on show. */
export const childTabsNavigationOptions = (route: Route) => {
  const tab = getFocusedRouteNameFromRoute(route) ?? routes.Menu;
  return optionsOf(tab as RouteName, route);
};
