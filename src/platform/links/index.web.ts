import { build } from '../build';
import { subscribeToLocalEvents } from '../localEvents';
import type { Links } from './types';

/** The page's own path and query stand for a link on the app's link host. */
export const links: Links = {
  getInitial: async () => {
    const { pathname, search } = window.location;
    return pathname === '/' ? null : `https://${build.DEEP_LINK_HOST}${pathname}${search}`;
  },
  subscribe: listener => subscribeToLocalEvents('link', ({ url }) => listener(url)),
  open: async url => {
    const page = window.open(url, '_blank');
    if (!page) throw new Error('The browser lets no window open');
    page.opener = null;
  },
  canOpen: async () => true,
  /** Browsers let no page into theirs. */
  openSettings: () => undefined,
};
