/*
 * Draws the buttons that the settings allow, and turns a press into an optional analytics event
 * and a navigation through the store. It keeps no state of its own: the current tab comes from the
 * navigator, the rest from the store.
 */
import { TABBAR_HEIGHT } from '@constants/device';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabBarButton } from './TabBarButton';
import { getTabSettings, type TabName, tabSettings } from './tabSettings';

/**
 * The order of the keys in `tabSettings` is the order of the buttons.
 */
const tabRoutes = Object.keys(tabSettings) as TabName[];

interface Props {
  /** The name of the current tab. */
  current?: string;
}

/** The tab bar at the bottom. It covers the tabs, which leave space for it. */
export const TabBar = ({ current }: Props) => {
  const dispatch = useAppDispatch();
  const settings = useAppSelector(root => root.settings.settings);
  /** Whether the orders' tab has something to say: what becomes of an order, or that a store has cancelled one. */
  const hasOrderNews = useAppSelector(
    ({ order }) => order.activeOrders.length > 0 || order.canceledOrder !== null,
  );
  const isGuestUser = !useAppSelector(isLoggedUserSelector);
  const { bottom } = useSafeAreaInsets();

  const open = (target: TabName | 'Login') => {
    // The event is looked up by the name in capitals, so `Profile` finds `PROFILE`. A target
    // without an entry is opened without an event.
    const event = Reflect.get(EVENTS, target.toUpperCase());
    if (event) dispatch(logEvent(event));
    dispatch(navigate({ routeName: target, params: { isGuestUser } }));
  };

  // A tab without `isShown` gives undefined here and counts as shown, while false stays false.
  const shown = tabRoutes.filter(route => tabSettings[route].isShown?.(settings) ?? true);

  // The inset is added to the height and again as padding, so the buttons keep their room: with an
  // inset of 34 the bar grows by 34, all below them.
  return (
    <View role="tablist" style={[styles.bar, { height: TABBAR_HEIGHT + bottom, paddingBottom: bottom }]}>
      {shown.map(route => {
        // Only the label and the destination change for guests. The key and the highlight still go
        // by `route`, because `Login` is no tab.
        const target = isGuestUser && route === 'Profile' ? 'Login' : route;
        return (
          <TabBarButton
            key={route}
            tabSettings={getTabSettings(target)}
            focused={route === current}
            hasBadge={route === 'Orders' && hasOrderNews}
            onPress={() => open(target)}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    borderTopWidth: 0.5,
    borderTopColor: colors.moreTranslucentBlack,
    backgroundColor: colors.white,
  },
});
