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

/** The app's screens have no addresses, so the library mustn't render back buttons as links. */
const linking = { enabled: false, prefixes: [] };

const StatusBarOfRoute = () => {
  const routeName = useAppSelector(({ nav }) => getCurrentRouteName(nav));
  return <StatusBar animated {...((routeName && statusBarStyles[routeName]) || statusBarStyles.default)} />;
};

/** The time within which a second press counts as accidental, in milliseconds. */
const QUICK_PRESS = 300;

/** Whether a dialog is above the screens, or was until a moment ago. */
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
 * Covers the screens during a transition, and for a moment after a dialog. A closing dialog lets presses through, so a
 * double press would hit a button below it.
 */
const TransitionShield = () => {
  const isTransitioning = useAppSelector(({ nav }) => nav.isTransitioning);
  const hasDialogAbove = useDialogAbove();
  return (isTransitioning || hasDialogAbove) && <Shield />;
};

/** Counts the screens below the current one, without regard to tabs. */
const depthOf = ({ index, routes }: NavState) => index + (routes[0]?.state?.index ?? 0);

/**
 * Handles the back button of Android or the browser. This listener is added after the navigation library's, so it runs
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
 * Renders the screens that are open according to the store. During the start there is only the first screen, so that
 * the navigators render once, with the final state.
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
