import type { TextStorage } from './types';

/** Storage that each tab of a browser has for itself. It outlasts a reload, but not the tab. */
export const tabStorage: TextStorage = {
  get: async key => sessionStorage.getItem(key),
  set: async (key, text) => sessionStorage.setItem(key, text),
  remove: async key => {
    // A page that is being left still learns that its requests have failed, but its timers no longer run. So the next
    // page finds what this one would remove because of that.
    await new Promise(resolve => setTimeout(resolve));
    sessionStorage.removeItem(key);
  },
};
