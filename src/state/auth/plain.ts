import { sliceActions } from '../core/sliceActions';
import type { AuthState } from './reducer';
import { authTypes as types } from './types';

type LinkParams = Readonly<Record<string, unknown>>;

const { set } = sliceActions<AuthState>();

/** Actions that only write a value of the slice. */
export const plain = {
  setDeepLinkUrl: (url: string | null) => set(types.SET_DEEP_LINK_URL, 'deepLinkUrl', url),
  setDeepLinkParams: (params: LinkParams) => set(types.SET_DEEP_LINK_PARAMS, 'deepLinkParams', params),
};
