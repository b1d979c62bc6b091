/*
 * Turns the stored deep link into an offer for the menu. One reader takes the offer's id from the
 * query, the other from the path; both pass it to showInMenu only if it is a usable id.
 */
import { keysToCamelCase } from '@utils/keyCase';
import { getLastSlugUrl, getLastWordUrl, getQueryParams } from '@utils/urls';
import type { Thunk } from '../core/actions';
import { resetToLogin, resetToTab } from '../nav/resets';
import { plain } from './plain';

type LinkParams = Readonly<Record<string, unknown>>;

interface Options {
  /** Whether to open the menu at once. */
  redirect?: boolean;
}

/**
 * Accepts "25", but not "", "000", "2a" or the number 25.
 */
const isId = (value: unknown) => typeof value === 'string' && /^\d+$/.test(value) && Number(value) !== 0;

const showInMenu =
  (queryParams: LinkParams, redirect: boolean): Thunk =>
  (dispatch, getState) => {
    dispatch(plain.setDeepLinkParams(queryParams));
    // The parameters are stored in any case; the tab opens only on request and once a store is
    // selected.
    if (redirect && getState().delivery.selectedStore) dispatch(resetToTab('Menu', { queryParams }));
  };

export const links = {
  redirectFromDeepLink:
    ({ redirect = false }: Options = {}): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      const queryParams = keysToCamelCase(getQueryParams(getState().auth.deepLinkUrl ?? ''));
      if (isId(queryParams.promoId)) dispatch(showInMenu(queryParams, redirect));
    },

  /** The offer's id ends the link's path: ".../order-builder/combo-familiar-25". */
  redirectFromDeepLinkToOffer:
    ({ redirect = false }: Options = {}): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      // Query and fragment are cut off first, or their digits could end up in the id.
      const path = getState().auth.deepLinkUrl?.split(/[?#]/)[0] ?? '';
      const promoId = getLastWordUrl(getLastSlugUrl(path)).replace(/\D/g, '');
      if (isId(promoId)) dispatch(showInMenu({ promoId }, redirect));
    },

  handleQuickOrderFromDeepLink: (): Thunk => (dispatch, getState) => {
    if (!getState().auth.currentUser) dispatch(resetToLogin());
    // The link is dropped whether or not somebody is signed in, so it isn't followed twice.
    dispatch(plain.setDeepLinkUrl(null));
  },
};
