import { deepLinkKeywords } from '@constants/deepLinks';
import { links as platformLinks } from '@platform/links';
import { strings as authStrings } from '@translations/auth';
import { strings } from '@translations/home';
import { keysToCamelCase } from '@utils/keyCase';
import { getLastSlugUrl, getLastWordUrl, getQueryParams, type Query } from '@utils/urls';
import type { Thunk } from '../../core/actions';
import { goToStore } from '../../delivery/goToStore';
import { showFailure } from '../../dialog/failures';
import { navigate } from '../../nav/actions';
import { resetToHome, resetToLogin } from '../../nav/resets';
import { getCurrentRouteName } from '../../nav/selectors';
import { quickOrderToCart } from '../../order/quickOrder';
import { isPayingSelector } from '../../payment/selectors';
import type { RootState } from '../../rootState';
import { isLoggedUserSelector } from '../selectors';
import { authSlice, type LinkedItem } from '../slice';
import { redirectWithAddress } from './firstScreens';

const { SET_DEEP_LINK_URL, SET_LINKED_ITEM } = authSlice.actions;

const { ORDER_BUILDER, QUICK_ORDER } = deepLinkKeywords;

/**
 * Reads the query of a link. An offer's link has the id at the end of its path: ".../order-builder/combo-familiar-25".
 */
const queryOf = (url: string): Query => {
  if (!url.includes(ORDER_BUILDER)) return keysToCamelCase(getQueryParams(url));
  const [path = ''] = url.split(/[?#]/);
  return { promoId: getLastWordUrl(getLastSlugUrl(path)).replace(/\D/g, '') };
};

/** Reads an id. Links come from outside, so only digits are accepted. No record has the id 0. */
const idIn = (value: unknown) =>
  typeof value === 'string' && /^\d+$/.test(value) && Number(value) > 0 ? value : undefined;

/** Whether a link has this parameter, even if what it names doesn't exist. */
const isAsking = (value: unknown) => typeof value === 'object' || Boolean(Number(value));

const showItem =
  (item: LinkedItem): Thunk =>
  (dispatch, getState) => {
    dispatch(SET_LINKED_ITEM(item));
    if (getState().delivery.selectedStore) dispatch(resetToHome());
  };

/** Ends a link when the menu opens its item. A reloaded page still shows the linked store, but not the item again. */
export const takeLinkedItem = (): Thunk => (dispatch, getState) => {
  const { isForNow, selectedStore } = getState().delivery;
  dispatch(SET_LINKED_ITEM(null));
  platformLinks.forgetInitial(isForNow ? `/menu?store_id=${selectedStore?.id}` : undefined);
};

/** Opens a store's menu, or a product on it. */
const followMenuLink =
  (url: string): Thunk<Promise<void>> =>
  async dispatch => {
    const { storeId, promoId, menuableId, menuableType } = queryOf(url);
    if (!isAsking(storeId) && !isAsking(promoId)) return;
    const show = showItem({
      promoId: idIn(promoId),
      menuableId: idIn(menuableId),
      menuableType: typeof menuableType === 'string' ? menuableType : undefined,
    });
    if (storeId) await dispatch(goToStore(idIn(storeId), show));
    else dispatch(show);
  };

/** Puts the quick order into the cart, or tells the customer why that is impossible. */
const followQuickOrder = (): Thunk => (dispatch, getState) => {
  // Otherwise a reloaded page would fill the cart again, even after the order.
  platformLinks.forgetInitial();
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

export const isQuickOrderLink = (url: string | null) => url?.includes(QUICK_ORDER) ?? false;

/** Whether the app is still starting, or asks the customer whether to try the start again. */
const isStarting = ({ nav, dialog: { dialogs } }: RootState) =>
  getCurrentRouteName(nav) === 'InitialLoading' ||
  (dialogs[0]?.dialogType === 'simpleDialog' && dialogs[0].dialogContent.holdsStart === true);

export const links = {
  /** Follows the stored link after the start. A known customer's quick order waits until the start has ended. */
  followKeptLink: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { deepLinkUrl: url, initialLoading, currentUser } = getState().auth;
    const isQuickOrder = isQuickOrderLink(url);
    if (!url || (isQuickOrder && initialLoading && currentUser)) return;
    dispatch(SET_DEEP_LINK_URL(null));
    if (isQuickOrder) dispatch(followQuickOrder());
    else await dispatch(followMenuLink(url));
  },

  /**
   * Follows a link that arrives while the app runs. During the start it is stored for later, and during a payment it is
   * ignored.
   */
  followLink:
    (url: string): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      if (isPayingSelector(getState())) return;
      dispatch(SET_DEEP_LINK_URL(url));
      if (!isStarting(getState())) await dispatch(links.followKeptLink());
    },
};
