import { ConnectedDialog } from '@components/ConnectedDialog';
import { dialogComponents } from '@components/ConnectedDialog/dialogComponents';
import { preloadComponents } from '@components/lazyComponent';
import { ACTIVE, BACKGROUND } from '@constants/device';
import { links } from '@platform/links';
import { push } from '@platform/push';
import { splash } from '@platform/splash';
import { preloadPool } from '@services/directory/askDirectory';
import { pushNotificationService } from '@services/pushNotifications';
import { cartActions } from '@state/cart/actions';
import type { Thunk } from '@state/core/actions';
import { renewAfterAbsence } from '@state/delivery/validation';
import { useAppDispatch } from '@state/hooks';
import { getActiveOrders } from '@state/order/activeOrders';
import { followOrders } from '@state/order/followOrder';
import { tellUnsentOrder } from '@state/order/unsentOrder';
import { paymentMethodSelector } from '@state/payment/selectors';
import { configurePushNotifications } from '@state/pushNotifications/setUp';
import { settingsActions } from '@state/settings/actions';
import { fetchRemoteConfig } from '@state/settings/remoteConfig';
import { colors } from '@theme/colors';
import { useBrandFonts } from '@theme/useBrandFonts';
import { wait } from '@utils/retry';
import { useEffect } from 'react';
import { AppState, type AppStateStatus, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CartNews } from './CartNews';
import { CustomerLoads } from './CustomerLoads';
import {
  configSiriShortcuts,
  followLatestLink,
  resolveHandledOpenURL,
  setupGetInitialURL,
} from './deepLinks';
import { Ground } from './Ground';
import { AppContainer } from './navigation/AppContainer';
import { screens } from './navigation/screens';

/**
 * Handles an app that goes to the background or returns. Customers who leave are reminded of a full cart, or of an
 * order that still has to be paid. The reminder is scheduled when they leave, because the phone may suspend the app.
 * When they return, it is cancelled, and what has become outdated is renewed.
 */
const onAppState =
  (state: AppStateStatus): Thunk =>
  (dispatch, getState) => {
    const { auth, cart } = getState();
    if (state === ACTIVE) {
      dispatch(renewAfterAbsence());
      dispatch(cartActions.followOtherTab());
      // The customer may have paid in another tab or app.
      dispatch(followOrders());
      // A store may have cancelled an order meanwhile.
      dispatch(getActiveOrders());
      pushNotificationService.setApplicationIconBadgeNumber(0);
      pushNotificationService.cancelAllPushNotifications();
    } else if (state === BACKGROUND) {
      if (cart.prices.quantity && auth.currentUser) pushNotificationService.remindOf('cart');
      const isPaidOnline = paymentMethodSelector(getState())?.isOnline && cart.prices.total > 0;
      if (cart.loadingOrder && isPaidOnline) pushNotificationService.remindOf('payment');
    }
  };

/** The time for the menu to appear before code is loaded that nobody needs so soon, in milliseconds. */
const LOOK_AROUND = 5000;

/**
 * Loads what is needed later, from screens to signing in. A page can stay open for days, and a release may replace its
 * scripts meanwhile.
 */
const preload = async () => {
  await preloadComponents(screens);
  await wait(LOOK_AROUND);
  await preloadComponents(dialogComponents);
  await preloadPool();
};

/** Starts the app. The settings are requested before the customer is known, and only the first load is awaited. */
const start = (): Thunk<Promise<void>> => async dispatch => {
  dispatch(tellUnsentOrder());
  dispatch(fetchRemoteConfig());
  dispatch(settingsActions.getSettings());
  dispatch(settingsActions.getLocalSettings());
  dispatch(settingsActions.getOrderSettings());
  push.allowInAppMessages(true);
  await dispatch(setupGetInitialURL());
  dispatch(configurePushNotifications());
  splash.hide();
  preload();
};

let hasStarted = false;

/**
 * Continues a running app where it was, or starts it. Android can create the view again, for instance when the language
 * changes. Then only the link that has reopened the app is followed.
 */
const startOrGoOn = (): Thunk<Promise<void>> => async dispatch => {
  if (hasStarted) {
    dispatch(onAppState(ACTIVE));
    await dispatch(followLatestLink());
  } else {
    hasStarted = true;
    await dispatch(start());
  }
};

/**
 * Starts the app and shows its screens, with the dialogs above them. Until their letters are there, the page's logo
 * shows through.
 */
export const Root = () => {
  const dispatch = useAppDispatch();
  const hasFonts = useBrandFonts();

  useEffect(() => {
    dispatch(startOrGoOn());
    const appState = AppState.addEventListener('change', state => dispatch(onAppState(state)));
    const stopLinks = links.subscribe(url => dispatch(resolveHandledOpenURL(url)));
    const stopShortcuts = dispatch(configSiriShortcuts());
    return () => {
      stopShortcuts();
      stopLinks();
      appState.remove();
    };
  }, [dispatch]);

  return (
    <SafeAreaProvider style={hasFonts && styles.ground}>
      <CustomerLoads />
      {hasFonts && (
        <>
          <Ground>
            <AppContainer />
          </Ground>
          <CartNews />
          <ConnectedDialog />
        </>
      )}
    </SafeAreaProvider>
  );
};

const styles = StyleSheet.create({ ground: { backgroundColor: colors.white } });
