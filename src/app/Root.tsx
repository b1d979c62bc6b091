import { ConnectedDialog } from '@components/ConnectedDialog';
import { preloadComponents } from '@components/lazyComponent';
import { ACTIVE, BACKGROUND } from '@constants/device';
import { links } from '@platform/links';
import { push } from '@platform/push';
import { splash } from '@platform/splash';
import { pushNotificationService } from '@services/pushNotifications';
import type { Thunk } from '@state/core/actions';
import { useAppDispatch } from '@state/hooks';
import { renewMenu } from '@state/menu/renew';
import { paymentMethodSelector } from '@state/payment/selectors';
import { configurePushNotifications } from '@state/pushNotifications/setUp';
import { settingsActions } from '@state/settings/actions';
import { fetchRemoteConfig } from '@state/settings/remoteConfig';
import { colors } from '@theme/colors';
import { useBrandFonts } from '@theme/useBrandFonts';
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

/**
 * Who leaves with something in the cart is reminded of it, and so is who leaves while an order is made that is still to
 * be paid: the phone may let the app sleep before. Who comes back needs no reminder; but the menu may be old.
 */
const onAppState =
  (state: AppStateStatus): Thunk =>
  (dispatch, getState) => {
    const { auth, cart } = getState();
    if (state === ACTIVE) {
      dispatch(renewMenu());
      pushNotificationService.setApplicationIconBadgeNumber(0);
      pushNotificationService.cancelAllPushNotifications();
    } else if (state === BACKGROUND) {
      if (cart.prices.quantity && auth.currentUser) pushNotificationService.remindOf('cart');
      const isPaidOnline = paymentMethodSelector(getState())?.isOnline && cart.prices.total > 0;
      if (cart.loadingOrder && isPaidOnline) pushNotificationService.remindOf('payment');
    }
  };

/** The requests of settings go out before anybody is known; only the first load is waited for. */
const start = (): Thunk<Promise<void>> => async dispatch => {
  dispatch(fetchRemoteConfig());
  dispatch(settingsActions.getSettings());
  dispatch(settingsActions.getLocalSettings());
  dispatch(settingsActions.getOrderSettings());
  push.allowInAppMessages(true);
  await dispatch(setupGetInitialURL());
  dispatch(configurePushNotifications());
  splash.hide();
  preloadComponents();
};

let hasStarted = false;

/**
 * Android may draw a running app anew: when the phone's language or the size of its letters changes, or when a customer
 * comes back after a while. The app goes on where it was then, and follows the link that has led back to it.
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

/** Starts the app and shows its screens, with the dialogs above them. */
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
    <SafeAreaProvider style={styles.ground}>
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
