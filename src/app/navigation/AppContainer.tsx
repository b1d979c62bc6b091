import './allowAnyParams';
import { Shield } from '@components/Shield';
import { backButton } from '@platform/backButton';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { InitialLoading } from '@screens/InitialLoading';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { back } from '@state/nav/actions';
import type { NavState } from '@state/nav/reducer';
import { getCurrentRouteName } from '@state/nav/selectors';
import type { RootState } from '@state/rootState';
import { colors } from '@theme/colors';
import { useEffect, useRef, useState } from 'react';
import { StatusBar } from 'react-native';
import { useStore } from 'react-redux';
import { RootNavigator } from './RootNavigator';
import { statusBarStyles } from './statusBarStyles';
import { useNavState } from './useNavState';

const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: colors.white, card: colors.white },
};

/** Screens have no addresses of their own, so that back buttons are no links. */
const linking = { enabled: false, prefixes: [] };

const StatusBarOfRoute = () => {
  const routeName = useAppSelector(({ nav }) => getCurrentRouteName(nav));
  return <StatusBar animated {...((routeName && statusBarStyles[routeName]) || statusBarStyles.default)} />;
};

/** How soon, in milliseconds, a second press follows the first by mistake. */
const QUICK_PRESS = 300;

/** Whether a dialog lies over the screens, or did a moment ago. */
const useDialogAbove = () => {
  const isOpen = useAppSelector(({ dialog }) => dialog.dialogs.length > 0);
  const [isRecent, setIsRecent] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsRecent(isOpen), isOpen ? 0 : QUICK_PRESS);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isOpen || isRecent;
};

/**
 * Lies over the screens while they change, and for a moment after a dialog. What goes lets presses through, and a quick
 * second one on what has closed it would land on a button below.
 */
const TransitionShield = () => {
  const isTransitioning = useAppSelector(({ nav }) => nav.isTransitioning);
  const hasDialogAbove = useDialogAbove();
  return (isTransitioning || hasDialogAbove) && <Shield />;
};

/** How many screens lie below the one on show, whichever tab shows at the bottom. */
const depthOf = ({ index, routes }: NavState) => index + (routes[0]?.state?.index ?? 0);

/**
 * Android's back button, or the browser's. This listener is added after the navigation container's own, so it hears
 * first.
 */
const useBackButton = () => {
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const depth = useAppSelector(({ nav, dialog }) => depthOf(nav) + dialog.dialogs.length);
  const lastDepth = useRef(0);

  useEffect(() => {
    if (depth > lastDepth.current) backButton.opened();
    lastDepth.current = depth;
  }, [depth]);

  useEffect(
    () =>
      backButton.subscribe(() => {
        if (depthOf(store.getState().nav) === 0) return false;
        dispatch(back());
        return true;
      }),
    [store, dispatch],
  );
};

const Screens = () => {
  const { ref, initialState, onReady, onStateChange } = useNavState();
  useBackButton();
  return (
    <>
      <NavigationContainer
        ref={ref}
        theme={theme}
        linking={linking}
        documentTitle={{ enabled: false }}
        initialState={initialState}
        onReady={onReady}
        onStateChange={onStateChange}
      >
        <RootNavigator />
      </NavigationContainer>
      <TransitionShield />
    </>
  );
};

/**
 * The screens, as the store says which of them are open. The first one stands alone, so that the navigators are drawn
 * only once, with where the start leads.
 */
export const AppContainer = () => {
  const isStarting = useAppSelector(({ nav }) => getCurrentRouteName(nav) === 'InitialLoading');
  return (
    <>
      <StatusBarOfRoute />
      {isStarting ? <InitialLoading /> : <Screens />}
    </>
  );
};
