import type { TextStorage } from './types';

/** Storage that each tab of a browser has for itself. It outlasts a reload, but not the tab. */
export const tabStorage: TextStorage = {
  get: async key => sessionStorage.getItem(key),
  set: async (key, text) => sessionStorage.setItem(key, text),
  remove: async key => {
    // While a page is being left, its requests fail, and the app may remove a record because of that. The next page still
    // needs the record. Timers no longer run then, so the removal waits for one.
    await new Promise(resolve => setTimeout(resolve));
    sessionStorage.removeItem(key);
  },
};
