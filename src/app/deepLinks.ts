import { deepLinkKeywords } from '@constants/deepLinks';
import { build } from '@platform/build';
import { crashReporter } from '@platform/crashReporter';
import { links } from '@platform/links';
import { subscribeToVoiceShortcuts } from '@platform/voiceShortcut';
import { authActions } from '@state/auth/actions';
import type { Thunk } from '@state/core/actions';
import { MY_TOP_ORDER_ACTIVITY } from '@state/order/quickOrder';
import { processFpayResult } from '@state/order/wallet';

/** Whether the link is the address itself or a path below it. "/ab" isn't below "/a". */
const isBelow = (url: string, address: string) =>
  address !== '' && url.startsWith(address) && ['', '/', '?', '#'].includes(url.charAt(address.length));

const isDeepLink = (url: string) => isBelow(url, `https://${build.DEEP_LINK_HOST}`);

const isWalletReturn = (url: string) => isBelow(url, build.FPAY_APP_RETURN_URL);

const hasKeyword = (url: string) => Object.values(deepLinkKeywords).some(keyword => url.includes(keyword));

/** Starts the app, with the link that has opened it if there is one. The start doesn't wait for a payment. */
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

/** Starts the app, and tries a second time if that fails. After that the customer continues as a visitor. */
const loadInsistently = (): Thunk<Promise<void>> => async dispatch => {
  try {
    await dispatch(authActions.initialLoading()).catch(() => dispatch(authActions.initialLoading()));
  } catch (error) {
    crashReporter.report(error);
    dispatch(authActions.openAsVisitor());
  }
};

/** Handles a link that arrives while the app runs. Links of other sites are ignored. */
export const resolveHandledOpenURL =
  (url: string): Thunk<Promise<void>> =>
  async dispatch => {
    if (isWalletReturn(url)) return dispatch(processFpayResult(url));
    if (isDeepLink(url)) await dispatch(authActions.followLink(url));
  };

/** Follows the latest link that has opened the app, if there is one. */
export const followLatestLink = (): Thunk<Promise<void>> => async dispatch => {
  const url = await links.getInitial().catch(() => null);
  if (url) await dispatch(resolveHandledOpenURL(url));
};

/** Lets Siri's shortcut for the quick order do the same as its link. Returns the function that unsubscribes. */
export const configSiriShortcuts = (): Thunk<() => void> => dispatch =>
  subscribeToVoiceShortcuts(activityType => {
    if (activityType === MY_TOP_ORDER_ACTIVITY)
      dispatch(authActions.followLink(deepLinkKeywords.QUICK_ORDER));
  });
