import { deepLinkKeywords } from '@constants/deepLinks';
import { strings as authStrings } from '@translations/auth';
import { strings } from '@translations/home';
import { keysToCamelCase } from '@utils/keyCase';
import { getLastSlugUrl, getLastWordUrl, getQueryParams } from '@utils/urls';
import type { Thunk } from '../../core/actions';
import { deliveryActions } from '../../delivery/actions';
import { showFailure } from '../../dialog/failures';
import { navigate } from '../../nav/actions';
import { resetToLogin, resetToTab } from '../../nav/resets';
import { getCurrentRouteName } from '../../nav/selectors';
import { quickOrderToCart } from '../../order/quickOrder';
import type { RootState } from '../../rootState';
import { isLoggedUserSelector } from '../selectors';
import { authSlice, type LinkParams } from '../slice';
import { redirectWithAddress } from './firstScreens';

const { SET_DEEP_LINK_URL, SET_DEEP_LINK_PARAMS } = authSlice.actions;

interface Options {
  /** Whether to open the menu at once. */
  redirect?: boolean;
}

/** Links come from outside: an id is digits, and no record has the id 0. */
const idIn = (value: unknown) =>
  typeof value === 'string' && /^\d+$/.test(value) && Number(value) > 0 ? value : undefined;

const paramsIn = (url: string): LinkParams => {
  const { storeId, promoId, menuableId, menuableType } = keysToCamelCase(getQueryParams(url));
  return {
    storeId: idIn(storeId),
    promoId: idIn(promoId),
    menuableId: idIn(menuableId),
    menuableType: typeof menuableType === 'string' ? menuableType : undefined,
  };
};

/** Whether the link names a store by a number that none can have, such as -3 or 7.5. */
const namesNoStore = (url: string) => {
  const { storeId } = keysToCamelCase(getQueryParams(url));
  return Boolean(Number(storeId)) && !idIn(storeId);
};

const openMenu =
  (queryParams: LinkParams): Thunk =>
  (dispatch, getState) => {
    if (getState().delivery.selectedStore) dispatch(resetToTab('Menu', { queryParams }));
  };

const followQuickOrder = (): Thunk => (dispatch, getState) => {
  const state = getState();
  const { currentUser } = state.auth;
  if (!currentUser) {
    dispatch(resetToLogin());
    dispatch(showFailure(authStrings.LOGGED_QUICK_ORDER()));
  } else if (!state.delivery.selectedStore) {
    dispatch(redirectWithAddress(currentUser));
    dispatch(showFailure(strings.STORE_QUICK_ORDER()));
  } else if (!currentUser.quickOrderId) {
    dispatch(navigate({ routeName: 'Menu' }));
    const isLogged = isLoggedUserSelector(state);
    dispatch(showFailure(isLogged ? strings.DEFINED_QUICK_ORDER() : strings.GUEST_USER_QUICK_ORDER()));
  } else {
    dispatch(quickOrderToCart(true));
  }
};

/** Whether the customer or the menu is still to come. */
const isStarting = ({ auth, delivery, nav }: RootState) =>
  auth.initialLoading &&
  (getCurrentRouteName(nav) === 'InitialLoading' ||
    (auth.currentUser !== null && delivery.selectedStore !== null));

export const links = {
  /** Follows a link to a store's menu, or to something in the menu. */
  redirectFromDeepLink:
    ({ redirect = false }: Options = {}): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const url = getState().auth.deepLinkUrl ?? '';
      const queryParams = paramsIn(url);
      const { storeId, promoId } = queryParams;
      if (namesNoStore(url)) dispatch(showFailure(strings.STORE_DOES_NOT_EXIST()));
      else if (storeId) await dispatch(deliveryActions.setStoreFromLinkParams(storeId));
      else if (promoId) dispatch(SET_DEEP_LINK_PARAMS(queryParams));
      else return;
      if (redirect) dispatch(openMenu(queryParams));
    },

  /** The offer's id ends the link's path: ".../order-builder/combo-familiar-25". */
  redirectFromDeepLinkToOffer:
    ({ redirect = false }: Options = {}): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const path = getState().auth.deepLinkUrl?.split(/[?#]/)[0] ?? '';
      const promoId = idIn(getLastWordUrl(getLastSlugUrl(path)).replace(/\D/g, ''));
      if (!promoId) return;
      dispatch(SET_DEEP_LINK_PARAMS({ promoId }));
      if (redirect) dispatch(openMenu({ promoId }));
    },

  /** Puts the customer's quick order into the cart, or tells why not. During the start it waits for the end. */
  handleQuickOrderFromDeepLink: (): Thunk => (dispatch, getState) => {
    if (isStarting(getState())) {
      dispatch(SET_DEEP_LINK_URL(deepLinkKeywords.QUICK_ORDER));
      return;
    }
    dispatch(followQuickOrder());
    dispatch(SET_DEEP_LINK_URL(null));
  },

  /** Takes note of the link that opened the app, before the first screen is chosen. */
  handleDeeplinkOnAppReady: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const url = getState().auth.deepLinkUrl ?? '';
    if (url.includes(deepLinkKeywords.MENU)) await dispatch(links.redirectFromDeepLink());
    if (url.includes(deepLinkKeywords.ORDER_BUILDER)) await dispatch(links.redirectFromDeepLinkToOffer());
    if (url.includes(deepLinkKeywords.QUICK_ORDER)) dispatch(links.handleQuickOrderFromDeepLink());
  },
};
