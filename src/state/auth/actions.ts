import { links } from './links';
import { plain } from './plain';
import { session } from './session';
import { startUp } from './startUp';

/** What the app can do about its customer. */
export const authActions = { ...plain, ...startUp, ...links, ...session };
