import { deepLinkKeywords } from '@constants/deepLinks';
import { build } from '@platform/build';
import { crashReporter } from '@platform/crashReporter';
import { links } from '@platform/links';
import { subscribeToVoiceShortcuts } from '@platform/voiceShortcut';
import { authActions } from '@state/auth/actions';
import type { Thunk } from '@state/core/actions';
import { MY_TOP_ORDER_ACTIVITY } from '@state/order/quickOrder';
import { processFpayResult } from '@state/payment/wallet';

/** Whether the link is the address itself or something below it; one that only begins alike is not. */
const isBelow = (url: string, address: string) =>
  address !== '' && url.startsWith(address) && ['', '/', '?', '#'].includes(url.charAt(address.length));

const isDeepLink = (url: string) => isBelow(url, `https://${build.DEEP_LINK_HOST}`);

const isWalletReturn = (url: string) => isBelow(url, build.FPAY_APP_RETURN_URL);

const hasKeyword = (url: string) => Object.values(deepLinkKeywords).some(keyword => url.includes(keyword));

/** Starts the app's first load, with the link that opened the app, if one did. A payment isn't waited for. */
export const setupGetInitialURL = (): Thunk<Promise<void>> => async dispatch => {
  const url = await links.getInitial().catch(() => null);
  if (url && isDeepLink(url) && hasKeyword(url)) {
    dispatch(authActions.setDeepLinkUrl(url));
    dispatch(loadInsistently());
    return;
  }
  await dispatch(loadInsistently());
  if (url && isWalletReturn(url)) dispatch(processFpayResult(url));
};

/** A first load that fails gets a second chance; after that the customer goes on as a visitor. */
const loadInsistently = (): Thunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(authActions.initialLoading()).catch(() => dispatch(authActions.initialLoading()));
  } catch (error) {
    crashReporter.report(error);
    dispatch(authActions.openAsVisitor());
  }
};

/** Handles a link that arrives while the app runs; links from elsewhere do nothing. */
export const resolveHandledOpenURL =
  (url: string): Thunk<Promise<void>> =>
  async dispatch => {
    if (isWalletReturn(url)) return dispatch(processFpayResult(url));
    if (isDeepLink(url)) await dispatch(authActions.followLink(url));
  };

/** Follows the link that the app was opened by last, if it was by one. */
export const followLatestLink = (): Thunk<Promise<void>> => async dispatch => {
  const url = await links.getInitial().catch(() => null);
  if (url) await dispatch(resolveHandledOpenURL(url));
};

/** The quick order's voice shortcut does what its link does. Gives back how to stop listening. */
export const configSiriShortcuts = (): Thunk<() => void> => dispatch =>
  subscribeToVoiceShortcuts(activityType => {
    if (activityType === MY_TOP_ORDER_ACTIVITY)
      dispatch(authActions.followLink(deepLinkKeywords.QUICK_ORDER));
  });
