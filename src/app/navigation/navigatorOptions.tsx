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

/** In browsers a card would grow with its content, and what doesn't fit could not be scrolled to. */
export const filling = { flex: 1 };

/** Sheets have no header. */
export const modalStackConfig: StackNavigationOptions = { headerShown: false };

/** The header above the tabs is the main stack's. */
export const tabNavConfig: BottomTabNavigationOptions = { headerShown: false };

/** Every screen of the main stack has a header of its own, which looks like this. */
export const stackConfig: StackNavigationOptions = {
  ...movement,
  headerMode: 'screen',
  headerTitleAlign: 'center',
  headerTitleStyle: { ...fonts.mHeading, color: colors.basil500 },
  // A long title ends before the way back.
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

/** The tints below colour it. */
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
