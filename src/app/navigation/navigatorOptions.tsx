import { isAndroid } from '@constants/device';
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { shadow } from '@theme/shadows';
import { i18n } from '@translations/i18n';
import { BackButton } from './components/BackButton';
import { movement } from './movement';

const back = i18n.t('app:back');

/** Without this, a card in a browser grows with its content, which then can't be scrolled. */
export const filling = { flex: 1 };

/** Sheets have no header. */
export const modalStackConfig: StackNavigationOptions = { headerShown: false };

/** The tabs show the main stack's header. */
export const tabNavConfig: BottomTabNavigationOptions = { headerShown: false };

/** The default options for headers in the main stack. */
export const stackConfig: StackNavigationOptions = {
  ...movement,
  headerMode: 'screen',
  headerTitleAlign: 'center',
  headerTitleStyle: { ...fonts.mHeading, color: colors.basil500 },
  // The limit keeps a long title from covering the back button.
  headerTitleContainerStyle: { maxWidth: '74%' },
  headerTintColor: colors.basil500,
  headerLeft: ({ canGoBack, ...props }) => canGoBack && <BackButton {...props} />,
  headerBackTitle: back,
  headerBackTruncatedTitle: back,
  headerBackAccessibilityLabel: back,
  headerBackTitleStyle: { ...fonts.xsHeading, color: colors.basil500 },
  headerStyle: { backgroundColor: colors.white },
  cardStyle: filling,
};

/** The tints below set the label's colour. */
const { color: _, ...tabLabel } = fonts.xsHeading;

export const topTabNavConfig: MaterialTopTabNavigationOptions = {
  swipeEnabled: isAndroid,
  tabBarLabelStyle: { ...tabLabel, textTransform: 'none' },
  tabBarActiveTintColor: colors.basil500,
  tabBarInactiveTintColor: colors.doveGray,
  tabBarStyle: {
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderBottomColor: colors.basil500,
    ...shadow({ y: 1, opacity: 0.3 }),
  },
  tabBarItemStyle: { width: 150 },
  tabBarIndicatorStyle: { height: 4, width: 90, left: 30, backgroundColor: colors.basil500 },
};
