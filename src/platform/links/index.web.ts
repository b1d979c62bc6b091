import { build } from '../build';
import { subscribeToLocalEvents } from '../localEvents';
import type { Links } from './types';

/** Treats the page's own path and query as a link to the app. */
export const links: Links = {
  getInitial: async () => {
    const { pathname, search } = window.location;
    return pathname === '/' ? null : `https://${build.DEEP_LINK_HOST}${pathname}${search}`;
  },
  forgetInitial: (rest = '/') => {
    // In a wide window, the app is in a frame of a page with the same address.
    for (const page of [window, window.top]) page?.history?.replaceState(page.history.state, '', rest);
  },
  subscribe: listener => subscribeToLocalEvents('link', ({ url }) => listener(url)),
  open: async url => {
    // These open another app. A new window for them would stay empty.
    if (/^(tel|mailto):/.test(url)) {
      window.location.href = url;
      return;
    }
    const page = window.open(url, '_blank');
    if (!page) throw new Error('The browser lets no window open');
    page.opener = null;
  },
  canOpen: async () => true,
  /** Browsers don't let a page open their settings. */
  openSettings: () => undefined,
};
